/*
 * Loads the drafts of the current person, or those kept for a manager, and lets the user open or
 * delete them. The caller brings the storage calls and the texts, so the list serves more than one
 * type of draft: rowOf yields the texts for the search, the key and the row alike. The rows are
 * never changed by hand; a record change and a deletion both call reload, which reads the store
 * again.
 */
import { StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../api/recordChanges'
import { atHand, type Reply } from '../api/reply'
import { useLoad } from '../api/useLoad'
import { bugsnagNotify } from '../platform/crashReports'
import { usePerson } from '../reducers/usePerson'
import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { writeInWords } from '../ui/calendarDates'
import { colors } from '../ui/colors'
import { notify } from '../ui/dialogs'
import { Icons } from '../ui/Icons'
import { LoadedList } from '../ui/LoadedList'
import { ScreenLayout } from '../ui/ScreenLayout'
import { Touchable } from '../ui/Touchable'
import { useHeaderSearch } from '../ui/useHeaderSearch'
import type { ScreenView } from '../ui/useScreenView'
import type { Draft, DraftOwner } from './draftStore'
import { OnBehalfBanner } from './OnBehalfBanner'
import type { ManagerDetails } from './ManagerDetails'

/**
 * An empty subtitle or chip is left out of the row just as an undefined one is.
 */
interface RowTexts {
  title: string
  subtitle?: string
  /** Stands on grey: the dates or the amount. */
  chip?: string
}

interface Props<Saved extends Draft<object>> {
  manager?: ManagerDetails
  load: (owner: DraftOwner) => Promise<Saved[]>
  rowOf: (draft: Saved) => RowTexts
  onOpen: (draft: Saved) => void
  /** Asks whether to delete one. */
  askDelete: () => Promise<boolean>
  /**
   * Must reject when the draft could not be removed: a promise that resolves counts as a deletion,
   * and deletedText is then shown.
   */
  remove: (draft: Saved) => Promise<void>
  /** Told once the draft has gone. */
  deletedText?: string
  /** The titles can be searched. */
  canSearch?: boolean
  firebase: ScreenView
  busy?: boolean
}

/** The unfinished requests of a module that the user keeps on this device. */
export function DraftList<Saved extends Draft<object>>(props: Props<Saved>) {
  const { manager, load, rowOf, onOpen, askDelete, remove, deletedText, canSearch, firebase, busy } = props
  const person = usePerson()
  const search = useHeaderSearch()
  // A rejected load becomes a failed Reply, so that the list has a message to show. The error
  // itself goes to the crash report, and the user reads only the request to retry.
  const drafts = useLoad(() =>
    load({ person, manager }).then(atHand, (error): Reply<Saved[]> => {
      bugsnagNotify(error)
      return { ok: false, message: t('common.please_retry') }
    }),
  )
  // A draft may have been sent, or kept anew, from its form.
  useRecordChanges(drafts.reload)

  async function deleteDraft(draft: Saved) {
    if (!(await askDelete())) return
    try {
      await remove(draft)
    } catch (error) {
      bugsnagNotify(error)
      // Returns before the reload and the notice of success, as the draft may still be there.
      return notify(t('common.error'), t('common.please_retry'))
    }
    // Stands before the awaited notice, so that the list is refreshed without waiting for it.
    drafts.reload()
    if (deletedText) await notify(deletedText)
  }

  return (
    <ScreenLayout
      headerText={t('common.drafts')}
      search={canSearch ? search : undefined}
      firebase={firebase}
      busy={busy}
    >
      <OnBehalfBanner manager={manager} />
      <LoadedList
        load={drafts}
        items={drafts.data?.filter((draft) => search.finds(rowOf(draft).title))}
        keyOf={(draft) => `${draft.id} ${rowOf(draft).title}`}
        renderItem={(draft) => (
          <DraftRow
            {...rowOf(draft)}
            savedOn={draft.created_at}
            mayBeSent={draft.may_be_sent}
            onOpen={() => onOpen(draft)}
            onDelete={() => void deleteDraft(draft)}
          />
        )}
      />
    </ScreenLayout>
  )
}

interface DraftRowProps extends RowTexts {
  savedOn: string
  mayBeSent: boolean
  onOpen: () => void
  onDelete: () => void
}

/**
 * The bin stands beside the texts and not inside their touchable, so a tap on it doesn't open the
 * draft as well.
 */
function DraftRow({ title, subtitle, chip, savedOn, mayBeSent, onOpen, onDelete }: DraftRowProps) {
  return (
    <View style={styles.row}>
      <Touchable role="button" onPress={onOpen} style={styles.texts}>
        <AppText textStyle={styles.title}>{title}</AppText>
        {subtitle ? <AppText textStyle={styles.small}>{subtitle}</AppText> : null}
        <AppText textStyle={styles.small}>{`${t('common.saved_on')} ${writeInWords(savedOn, 'D MMM YYYY')}`}</AppText>
        {chip ? <AppText textStyle={styles.chip}>{chip}</AppText> : null}
        {mayBeSent ? <AppText textStyle={[styles.small, styles.doubt]}>{t('common.may_be_sent')}</AppText> : null}
      </Touchable>
      <Touchable role="button" aria-label={t('accessibility.delete')} onPress={onDelete} style={styles.bin}>
        <Icons name="bin" size={20} color={colors.velmoraTextGrey} />
      </Touchable>
    </View>
  )
}

/**
 * A long title wraps within the width that the bin leaves, instead of pushing it out. Aligning the
 * texts to the start keeps the grey of the chip as wide as its own text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 4, paddingVertical: 14, paddingLeft: 20 },
  title: { fontSize: 14, fontWeight: '700' },
  small: { fontSize: 12, color: colors.velmoraTextGrey },
  doubt: { color: colors.velmoraTextRed },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    backgroundColor: colors.velmoraBackgroundGrey,
  },
  bin: { width: 60, alignItems: 'center', justifyContent: 'center' },
})
