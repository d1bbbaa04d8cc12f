/** On a phone a finger does it. */
export {}
