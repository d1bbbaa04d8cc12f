import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { casesActionExecute } from '../../actions/cases'
import { list, record } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { EmptyState } from '../../ui/EmptyState'
import { ListRow } from '../../ui/ListRow'
import { ListSection } from '../../ui/ListSection'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SearchBar } from '../../ui/SearchBar'
import { useSettledText } from '../../ui/useSettledText'
import { type CaseCategory, caseCategory, type CaseSubCategory, filterCategory } from './CaseCategory'

/** What a new case is about. */
export default function CaseCategoriesContainer() {
  const { busy, call } = useCall()
  const { data, failure, reload } = useLoad(() =>
    call(casesActionExecute, 'get_categories').then(as(record({ categories: list(caseCategory) }))),
  )
  const [searchText, setSearchText] = useState('')
  const wanted = useSettledText(searchText)

  function changeSearch(text: string) {
    setSearchText(text)
    if (!text) firebaseLogEvent('click_close_search_bar_helpdesk_category_screen')
  }

  function choose(rowcategory: CaseCategory, subcategory: CaseSubCategory) {
    firebaseLogEvent('click_select_subcategory_helpdesk_category_screen')
    open('CaseManagementNewCaseContainer', { rowcategory, subcategory })
  }

  return (
    <ScreenLayout
      headerText={t('helpdesk.add_case')}
      busy={busy}
      backEvent="click_back_case_category_screen"
      firebase={{
        sceneName: 'helpdesk_categories_screen',
        className: 'HelpCategoryScreen',
        logEvent: 'view_categories_case_screen',
      }}
    >
      <SearchBar
        placeholder={t('helpdesk.describe_issue')}
        value={searchText}
        onChangeText={changeSearch}
        onFocus={() => firebaseLogEvent('click_focus_search_bar_helpdesk_category_screen')}
      />
      <FlatList
        data={data && filterCategory(data.categories, wanted)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: category }) => (
          <ListSection title={category.name}>
            {category.sub_categories.map((subcategory) => (
              <ListRow
                key={subcategory.id}
                isNested
                title={subcategory.name}
                iconName="arrow-right"
                onPress={() => choose(category, subcategory)}
              />
            ))}
          </ListSection>
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={
          data ? (
            <EmptyState
              imageUri={require('../../resources/assets/No_Internet.png')}
              headingText={t('helpdesk.no_result')}
              emptyStateText={t('helpdesk.no_match')}
            />
          ) : null
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ list: { flexGrow: 1 } })
