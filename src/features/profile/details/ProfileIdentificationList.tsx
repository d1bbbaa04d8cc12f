/*
 * Shows a row for each identity card given to it, and a last row for adding one. Both lead to
 * ProfileEditIdentification, told apart by update_type, and only the first kind brings a record
 * along.
 */
import { ScrollView } from 'react-native'

import { id, list, record, text, type ValueOf } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { ListRow } from '../../../ui/ListRow'
import { ScreenLayout } from '../../../ui/ScreenLayout'

/**
 * The type of the props is derived from this reader, so a property added here is known to the
 * component as well.
 */
export const reads = record({ identification_list: list(record({ id, type: text, id_number: text })) })

/** Leads from each of the given identity cards to its form. No screen leads here. */
export default function ProfileIdentificationList({ identification_list }: ValueOf<typeof reads>) {
  // The id serves as the row's key and must be unique in the list. A title reads like
  // "Passport(A123)".
  return (
    <ScreenLayout headerText={t('profile.identification_info.identification_numbers')}>
      <ScrollView>
        {identification_list.map((identification) => (
          <ListRow
            key={identification.id}
            title={`${identification.type}(${identification.id_number})`}
            iconName="arrow-right"
            onPress={() => open('ProfileEditIdentification', { update_type: 'edit', id_data: identification })}
          />
        ))}
        <ListRow
          title={t('profile.identification_info.identification_number_add')}
          iconName="plus"
          onPress={() => open('ProfileEditIdentification', { update_type: 'add' })}
        />
      </ScrollView>
    </ScreenLayout>
  )
}
