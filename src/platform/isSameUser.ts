/** Whether two names or addresses stand for the same user. The server takes them in any letter case, as they are typed. */
export const isSameUser = (one: string, other: string): boolean => one.toLowerCase() === other.toLowerCase()
