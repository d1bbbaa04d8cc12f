import { Image, type ImageProps, type ImageRequireSource } from 'react-native'

interface Props extends Omit<ImageProps, 'source' | 'alt'> {
  /** The address of a picture, or one of our own. */
  source?: string | ImageRequireSource
  /** The sides of a square; the style says how large another one is. */
  size?: number
  /** What it says. Screen readers skip a picture that has none. */
  label?: string
}

/**
 * Any picture, whole unless `resizeMode` says otherwise. React Native's own `alt` won't do: browsers never hear of it, and
 * an empty one makes a phone's screen reader stop where there is nothing to say.
 */
export const Picture = ({ source, size, label, style, ...image }: Props) => (
  // eslint-disable-next-line react/forbid-elements
  <Image
    source={typeof source === 'string' ? { uri: source } : source}
    resizeMode="contain"
    {...(label && { accessible: true, role: 'img', 'aria-label': label })}
    {...image}
    style={[{ width: size, height: size }, style]}
  />
)
