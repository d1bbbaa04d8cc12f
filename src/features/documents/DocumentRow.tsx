/*
 * Draws the rows for folders and documents, both built on `ListRow` with a small file picture at
 * the left. The rows keep no state: what they show follows from the record they are given, and a
 * press is handed back through `onPress`.
 */
import { StyleSheet, View } from 'react-native'

import { filePictures } from '../../resources/filePictures'
import { t } from '../../texts/translator'
import { writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { ListRow } from '../../ui/ListRow'
import { Picture } from '../../ui/Picture'
import { SpokenText } from '../../ui/SpokenText'
import { type CompanyDocument, type Folder, kindOf } from './CompanyDocument'

/**
 * Without a kind no picture is looked up and `source` is undefined, so a document whose kind is
 * unknown can still have its row.
 */
const FilePicture = ({ kind }: { kind?: keyof typeof filePictures }) => (
  <Picture source={kind && filePictures[kind]} size={24} />
)

export const FolderRow = ({ folder, onPress }: { folder: Folder; onPress: () => void }) => (
  <ListRow
    left={<FilePicture kind="folder" />}
    title={folder.name}
    truncateMiddle
    iconName="arrow-right"
    onPress={onPress}
  />
)

/** Says also what the employee has still to do about the document. */
export function DocumentRow({ document, onPress }: { document: CompanyDocument; onPress: () => void }) {
  // These flags decide the marks. A required document has a star until it is signed; then the star
  // goes and the tick comes. The note needs both `is_signed` and `signed_at`, so a signed document
  // without a date has the tick but no note. The mark for new hires depends on neither.
  const { name, is_required, is_signed, signed_at, for_new_hire } = document
  return (
    <ListRow
      left={<FilePicture kind={kindOf(document)} />}
      title={name}
      truncateMiddle
      afterTitle={
        <>
          {is_required && !is_signed ? (
            <SpokenText spoken={t('accessibility.required')} textStyle={styles.required}>
              *
            </SpokenText>
          ) : null}
          {for_new_hire ? (
            <View role="img" aria-label={t('accessibility.new_hire')} style={styles.newHire}>
              <Icons name="exclamation-mark" size={10} color={colors.velmoraWhite} />
            </View>
          ) : null}
        </>
      }
      note={is_signed && signed_at ? `${t('document.signed_on')} ${writeInWords(signed_at, 'D MMM YYYY')}` : undefined}
      iconName={is_signed ? 'tick' : undefined}
      iconColor={colors.velmoraTickGreen}
      iconLabel={t('accessibility.signed')}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  required: { fontWeight: '700', color: colors.velmoraFontRed },
  newHire: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.velmoraOrange,
  },
})
