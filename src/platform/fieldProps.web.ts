import type { TextInputProps } from 'react-native'

/** Whoever presses Enter at a desk types on. A phone's browser puts its keyboard away with the focus. */
const isAtDesk = !matchMedia('(pointer: coarse)').matches

export const fieldProps = ({ 'aria-label': label, placeholder }: TextInputProps): TextInputProps => ({
  'aria-label': label ?? placeholder,
  blurOnSubmit: isAtDesk ? false : undefined,
})
