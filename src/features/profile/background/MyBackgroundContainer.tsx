/*
 * Lists the kinds of background record as collapsible sections, each with a link that opens an
 * empty form of its kind. Every section maps over the same records, and since that list is empty,
 * only the headings and their "Add" links appear.
 */
import { ScrollView } from 'react-native'

import { t } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import type { Contents } from '../StoredRecord'
import { BackgroundCard } from './BackgroundCard'
import { educationHistory } from './educationHistory'
import { language } from './language'
import { previousCareer } from './previousCareer'
import { professionalAffiliation } from './professionalAffiliation'
import { reference } from './reference'
import { skill } from './skill'

/**
 * The sections appear in this order. Their section texts serve as React keys, so no two kinds may
 * share one.
 */
const kinds = [educationHistory, previousCareer, skill, professionalAffiliation, language, reference]

/** The server has no records of this sort yet. */
const records: Contents[] = []

/** What the user learnt and did before. No screen leads here. */
export default function MyBackgroundContainer() {
  // Cards are keyed by index because Contents promises no identifier.
  return (
    <ScreenLayout headerText={t('profile.my_background.title')}>
      <ScrollView>
        {kinds.map((kind) => (
          <CollapsibleSection
            key={kind.section}
            title={t(kind.section)}
            editText="Add"
            onEdit={() => kind.openForm('add')}
          >
            {records.map((record, index) => (
              <BackgroundCard key={index} kind={kind} record={record} />
            ))}
          </CollapsibleSection>
        ))}
      </ScrollView>
    </ScreenLayout>
  )
}
