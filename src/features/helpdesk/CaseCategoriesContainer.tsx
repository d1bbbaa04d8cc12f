/*
 * Loads the helpdesk's categories, narrows them by a search text and opens the form of a new case
 * with the sub-category that was pressed. What is typed goes into `searchText`, from there through
 * `useSettledText` into `filterCategory`, and the result is drawn as one section for each
 * category.
 */
import { useState } from 'react'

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
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SearchBar } from '../../ui/SearchBar'
import { useSettledText } from '../../ui/useSettledText'
import { type CaseCategory, caseCategory, type CaseSubCategory, filterCategory } from './CaseCategory'

/** What a new case is about. */
export default function CaseCategoriesContainer() {
  const { call } = useCall()
  const categories = useLoad(() =>
    call(casesActionExecute, 'get_categories').then(as(record({ categories: list(caseCategory) }))),
  )
  const [searchText, setSearchText] = useState('')
  // The field shows `searchText` itself, while the list is filtered by this value.
  const wanted = useSettledText(searchText)

  // The event goes out whenever the text becomes empty, so also when the last letter is deleted by
  // hand.
  function changeSearch(text: string) {
    setSearchText(text)
    if (!text) firebaseLogEvent('click_close_search_bar_helpdesk_category_screen')
  }

  // Both records are handed over whole: the form shows their names, sends their ids and reads
  // `is_require_attachment` from the sub-category.
  function choose(rowcategory: CaseCategory, subcategory: CaseSubCategory) {
    firebaseLogEvent('click_select_subcategory_helpdesk_category_screen')
    open('CaseManagementNewCaseContainer', { rowcategory, subcategory })
  }

  // A match keeps the category with all its sub-categories: "lap" finds IT through Laptop, and its
  // Phone row is drawn as well. An empty text is part of any name, so without a search nothing is
  // left out.
  return (
    <ScreenLayout
      headerText={t('helpdesk.add_case')}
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
      <LoadedList
        load={categories}
        items={filterCategory(categories.data?.categories ?? [], wanted)}
        keyOf={({ id }) => String(id)}
        renderItem={(category) => (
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
        emptyState={
          <EmptyState
            imageUri={require('../../resources/assets/No_Internet.png')}
            headingText={t('helpdesk.no_result')}
            emptyStateText={t('helpdesk.no_match')}
          />
        }
      />
    </ScreenLayout>
  )
}
