import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { catchSecondTap } from '../platform/taps'
import { appStyle } from './appStyle'
import { AppText } from './AppText'
import { colors } from './colors'
import { EditLink } from './EditLink'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Props {
  /** Stands before the title. */
  left?: ReactNode
  title: string
  titleColor?: string
  startsOpen?: boolean
  /** At the sides of the title, which otherwise begins where the text of a `DetailsCard` below it does. */
  margin?: number
  /** Adds "Edit", or another word, beside the title of the open section. */
  onEdit?: () => void
  editText?: string
  onOpen?: () => void
  /** Hears every tap on the title. */
  onPress?: () => void
  children: ReactNode
}

/** A title that unfolds what belongs to it. */
export function CollapsibleSection({ title, titleColor, startsOpen = false, onEdit, editText, ...rest }: Props) {
  const { left, margin = 16, onOpen, onPress, children } = rest
  const [isOpen, setIsOpen] = useState(startsOpen)
  const hasLink = isOpen && onEdit

  function toggle() {
    setIsOpen(!isOpen)
    catchSecondTap()
    onPress?.()
    if (!isOpen) onOpen?.()
  }

  return (
    <View>
      <Touchable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={[styles.header, { paddingHorizontal: margin }]}
      >
        {left}
        <AppText
          textStyle={[
            appStyle.formDefaultHeading,
            styles.title,
            titleColor ? { color: titleColor } : null,
            hasLink && styles.besideLink,
          ]}
        >
          {title}
        </AppText>
        <Icons name={isOpen ? 'arrow-up' : 'dropdown'} size={16} color={colors.velmoraFontGrey} />
      </Touchable>
      {hasLink ? (
        <View style={styles.link}>
          <EditLink text={editText} label={title} onPress={onEdit} />
        </View>
      ) : null}
      {isOpen ? children : null}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.velmoraWhite,
  },
  title: { flex: 1 },
  besideLink: { paddingRight: 84 },
  link: { position: 'absolute', top: 8, right: 40 },
})
