import { Image, StyleSheet } from 'react-native'

import { open } from '../../platform/navigation'
import { requestContext } from '../../requests/RequestListContext'
import { modulePictures } from '../../resources/modulePictures'
import { t } from '../../texts/translator'
import { ListRow } from '../../ui/ListRow'
import { ScreenLayout } from '../../ui/ScreenLayout'

/** Offers to ask for leave or to claim an expense. */
export default function RequestContainer() {
  return (
    <ScreenLayout headerText={t('common.select_request')}>
      <ListRow
        left={<Image source={modulePictures.leaves} style={styles.picture} alt="" />}
        title={t('leaves.title')}
        iconName="arrow-right"
        onPress={() => open('MyLeavesContainer')}
      />
      <ListRow
        left={<Image source={modulePictures.expenses} style={styles.picture} alt="" />}
        title={t('expense.title')}
        iconName="arrow-right"
        onPress={() =>
          open('ExpenseTypesContainer', { expense_request_type: requestContext('expense', 'my_requests') })
        }
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ picture: { width: 32, height: 32 } })
