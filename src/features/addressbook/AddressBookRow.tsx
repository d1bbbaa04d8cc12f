/*
 * Draws a colleague as a row to press and, while the row is expanded, the bar of actions beneath
 * it. The row keeps no state of its own: the parent says through `expanded` whether it is open,
 * learns of a press through `onPress`, and receives the bar's actions with the entry.
 */
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { PersonPhoto } from '../../ui/PersonPhoto'
import { Touchable } from '../../ui/Touchable'
import type { AddressBookEntry } from './AddressBookEntry'
import { UserActionBar } from './UserActionBar'
import type { UserAction } from './useUserActions'

interface Props {
  entry: AddressBookEntry
  /** Shows what can be done with the colleague. */
  expanded: boolean
  /**
   * Called also when the row is open already; whether that closes it is up to the parent.
   */
  onPress: () => void
  handleUserAction: (action: UserAction, entry: AddressBookEntry) => Promise<void>
}

export function AddressBookRow({ entry, expanded, onPress, handleUserAction }: Props) {
  const { name, organisation, functional_title, employee_number, profile_picture } = entry

  function press() {
    firebaseLogEvent('click_user_address_book_screen')
    onPress()
  }

  // Empty fields leave no trace: with an organisation "Sales" and no functional title the line
  // reads "Sales", without a dangling " - ", and without an employee number its line is missing
  // altogether.
  return (
    <View style={[styles.row, expanded && styles.expanded]}>
      <Touchable role="button" aria-expanded={expanded} onPress={press} style={styles.person}>
        <PersonPhoto uri={profile_picture} size={48} />
        <View style={styles.texts}>
          <AppText textStyle={styles.name}>{name}</AppText>
          <AppText textStyle={styles.detail}>{[organisation, functional_title].filter(Boolean).join(' - ')}</AppText>
          {employee_number ? <AppText textStyle={styles.detail}>{employee_number}</AppText> : null}
        </View>
      </Touchable>
      {expanded ? <UserActionBar entry={entry} onAction={handleUserAction} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  expanded: { backgroundColor: '#f3f3f3' },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12, paddingHorizontal: 20 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontSize: 14, fontWeight: '600' },
  detail: { fontSize: 12, color: colors.velmoraTextGrey },
})
