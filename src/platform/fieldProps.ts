import { Platform, type TextInputProps } from 'react-native'

/** What a text field needs here besides its own properties: a name that a screen reader says once. */
export function fieldProps({ 'aria-label': label, placeholder, value }: TextInputProps): TextInputProps {
  const name = label ?? placeholder
  // A phone reads out what stands in the field: while that is empty, the placeholder.
  if (!value) return { 'aria-label': name === placeholder ? undefined : name }
  // Android reads out what stands in the field in place of the name.
  return { 'aria-label': name, accessibilityHint: Platform.OS === 'android' ? name : undefined }
}
