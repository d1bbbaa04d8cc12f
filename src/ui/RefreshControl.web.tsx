import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { Spinner } from './Spinner'
import { Touchable } from './Touchable'

interface Props {
  refreshing: boolean
  onRefresh: () => void
  /** Both given by the list that the control belongs to. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A page can't be pulled down, so a button above the list does the same. */
export function RefreshControl({ refreshing, onRefresh, style, children }: Props) {
  return (
    <View style={style}>
      <Touchable role="button" aria-label={t('accessibility.refresh')} onPress={onRefresh} style={styles.button}>
        {refreshing ? (
          <Spinner size="small" />
        ) : (
          <AppText textStyle={styles.text}>{t('accessibility.refresh')}</AppText>
        )}
      </Touchable>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { height: 44, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
