type Show = (message: string) => void
let show: Show = () => {}

/** The host above all screens takes the messages from here. */
export function hostToasts(host: Show): () => void {
  show = host
  return () => {
    show = () => {}
  }
}

export const toast = {
  /** A short word of success that goes by itself. */
  show: (message: string) => show(message),
}
