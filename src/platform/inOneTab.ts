/** A phone runs the application but once. */
export const inOneTab = <Asked, Answer>(_: string, work: (asked: Asked) => Promise<Answer>) => work
