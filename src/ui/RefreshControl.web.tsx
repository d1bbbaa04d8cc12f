import type { ReactNode } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { t } from '../texts/translator'
import { colors } from './colors'
import { Icons } from './Icons'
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
          <ActivityIndicator size="small" color={colors.velmoraOrange} />
        ) : (
          <Icons name="undo" size={14} color={colors.velmoraFontGrey} />
        )}
      </Touchable>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ button: { height: 44, alignItems: 'center', justifyContent: 'center' } })
