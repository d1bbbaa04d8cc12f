/*
 * Draws a row of icon buttons for one colleague and hands the chosen action, with the entry, to
 * `onAction`. The buttons come from a fixed table; the entry decides which are disabled, and the
 * shared favourites decide how the star looks.
 */
import { StyleSheet, View } from 'react-native'

import { t, type TextKey } from '../../texts/translator'
import { colors } from '../../ui/colors'
import type { Glyph } from '../../ui/glyphs'
import { Icons } from '../../ui/Icons'
import { Touchable } from '../../ui/Touchable'
import type { AddressBookEntry } from './AddressBookEntry'
import { useFavourites } from './favourites'
import type { UserAction } from './useUserActions'

/**
 * The order here is the order on the screen. The icon is the usual one, which `look` may replace.
 */
const BUTTONS: [action: UserAction, label: TextKey, iconName: Glyph][] = [
  ['contact_number', 'common.call', 'call'],
  ['email', 'common.email', 'mail'],
  ['save', 'accessibility.add_contact', 'add-contact'],
  ['info', 'accessibility.details', 'icon-information-line1'],
  ['favourite', 'accessibility.favourite', 'star-outline'],
]

interface Props {
  entry: AddressBookEntry
  /** Where the details show already. */
  hidesInfo?: boolean
  /**
   * The bar neither waits for the promise nor handles its failure, so errors have to be dealt with
   * inside.
   */
  onAction: (action: UserAction, entry: AddressBookEntry) => Promise<void>
}

/** What can be done with a colleague. Who has no number can't be called, who has no address not be written to. */
export function UserActionBar({ entry, hidesInfo, onAction }: Props) {
  // The identifier is compared as text, so a number 17 matches a stored "17".
  const isFavourite = useFavourites().checkFavourite(entry.employment_info_id)
  const { contact_number, email } = entry.work_contact
  // An empty text counts as missing. The other actions have no entry here and so stay enabled.
  const isMissing: Partial<Record<UserAction, boolean>> = { contact_number: !contact_number, email: !email }

  // What is missing is checked first: otherwise a call button without a number would be green
  // though it is disabled.
  function look(action: UserAction, name: Glyph) {
    if (isMissing[action]) return { name, color: colors.velmoraBorderDarkGrey }
    if (action === 'contact_number') return { name, color: colors.velmoraTavloGreen }
    if (action === 'favourite' && isFavourite) return { name: 'star', color: colors.vemloraDirectoryStar } as const
    return { name, color: colors.velmoraTextGrey }
  }

  return (
    <View style={styles.bar}>
      {BUTTONS.filter(([action]) => !(hidesInfo && action === 'info')).map(([action, label, iconName]) => (
        <Touchable
          key={action}
          role="button"
          aria-label={t(label)}
          aria-selected={action === 'favourite' ? isFavourite : undefined}
          disabled={isMissing[action]}
          onPress={() => void onAction(action, entry)}
          style={styles.button}
        >
          <Icons {...look(action, iconName)} size={24} />
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  button: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
})
