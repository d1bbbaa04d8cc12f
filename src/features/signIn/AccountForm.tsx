/*
 * Frames the account screens: a title and fields that scroll, with the submit button below them.
 * The button stands outside the scrolling part, so it keeps its place however many fields there
 * are. The form keeps no values; the caller passes the fields as children and gets the press back
 * through its submit handler.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { useSceneTitle } from '../../platform/sceneTitle'
import { Heading } from '../../ui/Heading'
import { IconButton } from '../../ui/IconButton'
import { ScreenLayout } from '../../ui/ScreenLayout'
import type { CustomDesign } from '../../ui/useBranding'
import { brandColors } from './brandColors'

type Frame = Parameters<typeof ScreenLayout>[0]

/**
 * The layout's props are picked by name, so their types follow the layout. Any other layout prop
 * has to be added here before a caller can pass it.
 */
interface Props extends Pick<Frame, 'onBack' | 'backEvent' | 'backTestID' | 'busy' | 'firebase'> {
  title: string
  branding?: CustomDesign
  submit: { buttonText: string; onPress: () => void; testID?: string }
  children: ReactNode
}

/** A large title, fields, and the button that sends them. */
export function AccountForm({ title, branding, submit, children, ...frame }: Props) {
  useSceneTitle(title)

  return (
    <ScreenLayout {...frame}>
      <View style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
          <Heading level={1} textStyle={styles.title}>
            {title}
          </Heading>
          {children}
        </ScrollView>
        <IconButton {...submit} {...brandColors(branding)} />
      </View>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20 },
  fields: { gap: 20, paddingBottom: 20 },
  title: { fontSize: 24, fontWeight: '700' },
})
