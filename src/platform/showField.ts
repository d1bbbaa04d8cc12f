/** Android and browsers scroll by themselves to the field that has the focus. */
export {}
