/*
 * Lays out the start screen of a module from what the caller hands in. The manager steers the
 * header text, the orange block with name and email, and, through managesOwnRequests, the submit
 * button: it is there without a manager or with one whose is_pa is true. The button stands outside
 * the ScrollView, so it stays in place while the tiles scroll.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { Heading } from '../ui/Heading'
import { IconButton } from '../ui/IconButton'
import { ScreenLayout } from '../ui/ScreenLayout'
import type { ScreenView } from '../ui/useScreenView'
import { FeatureTileGrid, type FeatureTileItem } from './FeatureTileGrid'
import { type ManagerDetails, managesOwnRequests } from './ManagerDetails'

interface Props {
  title: string
  /** Stands above the tiles. */
  heading: string
  /** In display order; null for one that the user may not open. */
  tiles: (FeatureTileItem | null)[]
  manager?: ManagerDetails
  /** Starts a new request; a stand-in of a manager may not. */
  submit: { text: string; onPress: () => void; testID?: string }
  firebase: ScreenView
  busy?: boolean
  /** Stands above the heading, such as balances. */
  children?: ReactNode
}

/** The first screen of a module of requests. */
export function ModuleHome({ title, heading, tiles, manager, submit, children, ...rest }: Props) {
  // The null tiles are dropped before the grid sees them, because it fills up its last row by
  // their number: of five tiles with one null, four are left and two fillers follow.
  return (
    <ScreenLayout {...rest} headerText={manager ? t('common.on_behalf') : title}>
      {manager ? (
        <View style={styles.manager}>
          <AppText textStyle={styles.name}>{manager.user_name}</AppText>
          <AppText textStyle={styles.email}>{manager.email}</AppText>
        </View>
      ) : null}
      <ScrollView contentContainerStyle={styles.content}>
        {children}
        <Heading textStyle={styles.heading}>{heading}</Heading>
        <FeatureTileGrid tileArray={tiles.filter((tile) => tile !== null)} />
      </ScrollView>
      {managesOwnRequests(manager) ? (
        <IconButton
          buttonText={submit.text}
          leftIconName="add"
          onPress={submit.onPress}
          testID={submit.testID}
          customStyle={styles.submit}
        />
      ) : null}
    </ScreenLayout>
  )
}

/**
 * The padding belongs to the scrolled content and moves with it; the manager's block and the
 * button stand outside and bring their own spacing.
 */
const styles = StyleSheet.create({
  manager: { alignItems: 'center', gap: 4, padding: 20, backgroundColor: colors.velmoraOrange },
  name: { fontSize: 18, fontWeight: '700', textAlign: 'center', color: colors.velmoraWhite },
  email: { fontSize: 14, textAlign: 'center', color: colors.velmoraWhite },
  content: { padding: 20 },
  heading: { marginBottom: 16, fontSize: 16, fontWeight: '700' },
  submit: { margin: 20 },
})
