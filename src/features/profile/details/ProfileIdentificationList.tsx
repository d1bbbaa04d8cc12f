import { ScrollView } from 'react-native'

import { textFrom } from '../../../api/replyShapes'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { ListRow } from '../../../ui/ListRow'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import type { StoredRecord } from '../form/Field'

/** Leads from each of the given identity cards to its form. No screen leads here. */
export default function ProfileIdentificationList({
  identification_list = [],
}: {
  identification_list?: StoredRecord[]
}) {
  return (
    <ScreenLayout headerText={t('profile.identification_info.identification_numbers')}>
      <ScrollView>
        {identification_list.map((record) => (
          <ListRow
            key={record.id}
            title={`${textFrom(record.type)}(${textFrom(record.id_number)})`}
            iconName="arrow-right"
            onPress={() => open('ProfileEditIdentification', { update_type: 'edit', id_data: record })}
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
