/*
 * Shows the questions that come before a clock-out: a description, and a project where there are
 * any to choose from. It keeps no answers itself: an edit goes out through onChange, and the new
 * value comes back through the form prop. Nothing here checks the answers; that is left to whoever
 * handles onAnswer.
 */
import { View } from 'react-native'

import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import { CustomModal } from '../../../ui/CustomModal'
import { FormDropdown } from '../../../ui/FormDropdown'
import { FormTextInput } from '../../../ui/FormTextInput'
import type { Project } from '../Project'

/** What the user says about a session at its end. */
export interface ClockOutForm {
  description: string
  project?: Project
}

interface Props {
  visible: boolean
  projects: Project[]
  form: ClockOutForm
  /**
   * Gets only the field that was edited, so the caller has to merge it into the rest of the form.
   */
  onChange: (changes: Partial<ClockOutForm>) => void
  onAnswer: (confirmed: boolean) => void
}

/** Asks what the user has worked on, before the session ends. */
export function ClockOutModal({ visible, projects, form, onChange, onAnswer }: Props) {
  return (
    <CustomModal visible={visible} headerText={t('timetracking.clock_out_pop_up')} onAnswer={onAnswer}>
      <View style={{ marginVertical: 16, gap: 16 }}>
        <FormTextInput
          heading={t('common.description')}
          placeholder={t('timetracking.description_placeholder')}
          multiline
          value={form.description}
          onChangeText={(description) => {
            // Logged with each change of the text, not once per visit to the field.
            firebaseLogEvent('click_description_clockout_time_tracking')
            onChange({ description })
          }}
        />
        {projects.length > 0 ? (
          <FormDropdown
            heading="Project"
            placeholder={t('timetracking.select_project')}
            value={form.project?.name}
            options={projects.map((project) => ({ label: project.name, value: project }))}
            onSelect={(project) => {
              firebaseLogEvent('click_project_clockout_time_tracking')
              onChange({ project })
            }}
          />
        ) : null}
      </View>
    </CustomModal>
  )
}
