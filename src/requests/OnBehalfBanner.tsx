import { StyleSheet, View } from 'react-native'

import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'

interface Props {
  /** What the strip says. `ManagerBanner` names the manager for whom the user acts. */
  managerName: string
  color?: string
}

/** The strip under a header that says for whom the user acts, or what else is special about the screen. */
export function OnBehalfBanner({ managerName, color = colors.velmoraOrange }: Props) {
  return (
    <View style={[styles.strip, { backgroundColor: color }]}>
      <AppText numberOfLines={2} textStyle={styles.text}>
        {managerName}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { minHeight: 32, justifyContent: 'center', paddingVertical: 7, paddingHorizontal: 16 },
  text: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: colors.velmoraWhite },
})
