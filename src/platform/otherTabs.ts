/** A phone runs the application but once. */
export const onOtherUser: (listener: () => void) => () => void = () => () => {}

export const restart = (): void => {}
