import { t } from '../../texts/translator'
import { OutlinedTextInput } from '../../ui/OutlinedTextInput'

/** Takes a few words on why the user works at another time than planned. */
export const ExplanationField = (text: { value: string; onChangeText: (value: string) => void }) => (
  <OutlinedTextInput multiline maxLength={100} placeholder={t('timetracking.late_clock_in_placeholder')} {...text} />
)
