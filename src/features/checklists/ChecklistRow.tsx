import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { ListRow } from '../../ui/ListRow'

interface Props {
  heading: string
  is_completed: boolean
  /** What is still open, if anything is counted. */
  incomplete_count?: number
  onPress: () => void
}

/** A checklist, or an item that leads to a form. */
export const ChecklistRow = ({ heading, is_completed, incomplete_count = 0, onPress }: Props) => (
  <ListRow
    title={heading}
    isGreyed={is_completed}
    badge={
      !is_completed && incomplete_count > 0
        ? { count: incomplete_count, label: t('accessibility.still_open', { count: incomplete_count }) }
        : undefined
    }
    {...(is_completed
      ? { iconName: 'tick', iconColor: colors.velmoraTickGreen, iconLabel: t('accessibility.done') }
      : { iconName: 'arrow-right' })}
    onPress={onPress}
  />
)
