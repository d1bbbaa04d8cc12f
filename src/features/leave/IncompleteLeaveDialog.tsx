/*
 * Puts a picture, a heading and a message naming the day in question, written as DD/MM/YYYY, into
 * a two-button modal. It keeps no state: the parent decides when it shows and what each answer
 * leads to.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { convertApiDateTime } from '../../ui/convertApiDateTime'
import { CustomModal } from '../../ui/CustomModal'
import { Picture } from '../../ui/Picture'

interface Props {
  /**
   * Apart from being mounted: on an answer the home screen sets this to false but goes on
   * rendering the dialog.
   */
  visible: boolean
  /** "YYYY-MM-DD" */
  date: string
  /**
   * On the home screen, true goes on to the application and false closes back to the navigation
   * bar.
   */
  onAnswer: (isSubmitting: boolean) => void
}

/** Tells the user that a day off must be asked for first, and leads there or out of the module. */
export function IncompleteLeaveDialog({ visible, date, onAnswer }: Props) {
  return (
    <CustomModal
      visible={visible}
      cancelText={t('leaves.incomplete.back_to_home_button')}
      confirmText={t('leaves.incomplete.submit_button')}
      onAnswer={onAnswer}
      message={
        <View style={styles.content}>
          <Picture source={require('../../resources/assets/No_Internet.png')} size={136} />
          <AppText textStyle={styles.heading}>{t('leaves.incomplete.error_header')}</AppText>
          <AppText textStyle={styles.text}>
            {t('leaves.incomplete.error_message', { incompleteDate: convertApiDateTime(date, 'DD/MM/YYYY') })}
          </AppText>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  heading: { fontWeight: '700', textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center' },
})
