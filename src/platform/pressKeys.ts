/** On a phone every control hears the keys of a keyboard by itself. */
export {}
