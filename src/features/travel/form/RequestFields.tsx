/*
 * Shows the questions that concern the whole trip and not a single leg. Each field passes up only
 * its own key, to be merged into the form by the caller. The choice "no training" is put before
 * the company's codes, so that it can be told from a code that isn't chosen yet.
 */
import { DescriptionField } from '../../../requests/DescriptionField'
import { t } from '../../../texts/translator'
import { NO_TRAINING, type TravelSettings } from '../TravelSettings'
import { ChoiceField } from './ChoiceField'
import type { EnteredTravel } from './EnteredTravel'

interface Props {
  /**
   * An id that matches no option, such as an empty one, leaves its dropdown with the title as
   * placeholder.
   */
  form: EnteredTravel
  settings: TravelSettings
  /**
   * Gets one key at a time, for example `{ description }`, so the receiver must keep the other
   * fields.
   */
  onChange: (changes: Partial<EnteredTravel>) => void
  /** An earlier form doesn't ask for which training it is. */
  isEarlier: boolean
}

/** What is asked of a trip as a whole. */
export const RequestFields = ({ form, settings, onChange, isEarlier }: Props) => (
  <>
    <ChoiceField
      title={t('travel.travel_form_labels.region')}
      options={settings.travel_regions.map(({ id, display_name }) => ({ label: display_name, value: id }))}
      chosen={form.travel_region_id}
      onChoose={(id) => onChange({ travel_region_id: id })}
    />
    <ChoiceField
      title={t('travel.travel_form_labels.purpose')}
      options={settings.travel_purposes.map(({ id, display_name }) => ({ label: display_name, value: id }))}
      chosen={form.travel_purpose_id}
      onChoose={(id) => onChange({ travel_purpose_id: id })}
    />
    {isEarlier ? null : (
      <ChoiceField
        title={t('travel.travel_form_labels.training_code')}
        options={[NO_TRAINING, ...settings.travel_training_codes].map(({ id, name }) => ({ label: name, value: id }))}
        chosen={form.travel_training_code_id}
        onChoose={(id) => onChange({ travel_training_code_id: id })}
      />
    )}
    <DescriptionField
      value={form.description}
      onChange={(description) => onChange({ description })}
      isEarlier={isEarlier}
    />
  </>
)
