/*
 * Shows one colleague with photo, facts, actions, work location and manager. Everything shown
 * about them comes from the `userDetails` handed over on opening; no request for them is made
 * here. The actions run through `useUserActions`, whose `busy` goes to the layout.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { useSceneTitle } from '../../platform/sceneTitle'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Heading } from '../../ui/Heading'
import { PersonPhoto } from '../../ui/PersonPhoto'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { TitleValueRow } from '../../ui/TitleValueRow'
import type { AddressBookEntry } from './AddressBookEntry'
import { UserActionBar } from './UserActionBar'
import { useUserActions } from './useUserActions'

/** One colleague in full. */
export default function UserDetailsContainer({ userDetails }: { userDetails: AddressBookEntry }) {
  // The text ends the events' names: a tap on the call button logs
  // `click_call_address_info_screen`.
  const { busy, handleUserAction } = useUserActions('address_info_screen')
  const { name, functional_title, organisation, employee_number, profile_picture, work_contact, reporting } =
    userDetails
  useSceneTitle(name)
  // The first two are dropped below when empty, so a colleague without an employee number has no
  // blank line. The last two always leave a line, since a text stands in for a missing number or
  // address. With title "Nurse" and no organisation the first fact is just "Nurse".
  const facts = [
    [functional_title, organisation].filter(Boolean).join(' - '),
    employee_number,
    work_contact.contact_number || t('addressbook.no_contact'),
    work_contact.email || t('addressbook.no_email'),
  ]

  // Without `reporting` both rows about the manager are left out; with it, an empty value shows as
  // "-". The manager's organisation shows "-" also when no manager is named, even if the
  // organisation itself is known, so that it never stands there without a person.
  return (
    <ScreenLayout
      busy={busy}
      backEvent="click_back_address_info_screen"
      firebase={{
        sceneName: 'address_book_info_screen',
        className: 'AddressBookInfoScreen',
        logEvent: 'view_info_address_info_screen',
      }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.person}>
          <PersonPhoto uri={profile_picture} size={128} />
          <Heading level={1} textStyle={styles.name}>
            {name}
          </Heading>
          {facts.filter(Boolean).map((fact, index) => (
            <AppText key={index} selectable textStyle={styles.fact}>
              {fact}
            </AppText>
          ))}
        </View>
        <View style={styles.actions}>
          <UserActionBar hidesInfo entry={userDetails} onAction={handleUserAction} />
        </View>
        <TitleValueRow title={t('addressbook.work_location')} value={work_contact.address || '-'} />
        {reporting ? (
          <>
            <TitleValueRow title={t('addressbook.reporting_manager')} value={reporting.manager || '-'} />
            <TitleValueRow
              title={t('addressbook.reporting_manager_organisation')}
              value={(reporting.manager && reporting.organisation) || '-'}
            />
          </>
        ) : null}
      </ScrollView>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  person: { alignItems: 'center', gap: 6 },
  name: { maxWidth: '100%', marginTop: 10, fontSize: 18, fontWeight: '700', textAlign: 'center' },
  fact: { maxWidth: '100%', fontSize: 14, textAlign: 'center', color: colors.velmoraTextGrey },
  actions: { marginVertical: 16, borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
})
