import { type ComponentProps, Fragment } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import { AppText } from './AppText'
import { followLink } from './followLink'

/** Ends where a sentence or a bracket around the address does. */
const ADDRESS =
  /(?:https?:\/\/|www\.)[-\w@:%.+~#=]{1,256}\.(?:xn--)?[a-z\d-]{2,20}\b(?:[-\w@:%+[\],.~#?&/=]*[-\w@:%+\]~#?&/=])?/gi

/** A text in pieces, every other of which is a web address. */
export const splitAtLinks = (text: string): string[] => {
  const addresses = text.match(ADDRESS) ?? []
  return text.split(ADDRESS).flatMap((between, index) => [between, ...addresses.slice(index, index + 1)])
}

interface Props extends ComponentProps<typeof AppText> {
  text: string
  linkStyle: StyleProp<TextStyle>
}

/** A text of somebody, in which web addresses can be followed. */
export const LinkedText = ({ text, linkStyle, ...rest }: Props) => (
  <AppText {...rest}>
    {splitAtLinks(text).map((piece, index) =>
      index % 2 === 0 ? (
        <Fragment key={index}>{piece}</Fragment>
      ) : (
        <AppText
          key={index}
          role="link"
          onPress={() => void followLink(/^www/i.test(piece) ? `http://${piece}` : piece)}
          style={linkStyle}
        >
          {piece}
        </AppText>
      ),
    )}
  </AppText>
)
