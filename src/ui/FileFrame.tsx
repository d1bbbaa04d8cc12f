import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { colors } from './colors'
import { LoadFailure } from './LoadFailure'

/** Without what makes the address valid for a time. */
export const fileAt = (address: string) => address.replace(/\?.*/, '')

interface Props {
  /** Where the file lies, as was last heard. */
  source: string
  /** Asks for its address anew: one is valid for a time only. */
  onRetry?: () => void
  /** Draws the file. */
  children: (source: string, onFail: () => void) => ReactNode
}

/**
 * Holds a file that the server keeps, or offers to try again when it can't be had. What shows already isn't fetched anew
 * when only its address is renewed; what has failed is.
 */
export function FileFrame({ source, onRetry, children }: Props) {
  const [address, setAddress] = useState(source)
  const [hasFailed, setHasFailed] = useState(false)
  if (source !== address && (hasFailed || fileAt(source) !== fileAt(address))) {
    setAddress(source)
    setHasFailed(false)
  }

  function retry() {
    setHasFailed(false)
    onRetry?.()
  }

  if (!hasFailed) return children(address, () => setHasFailed(true))
  return (
    <View style={styles.failure}>
      <LoadFailure message={t('common.please_retry')} onRetry={retry} />
    </View>
  )
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', backgroundColor: colors.velmoraWhite },
})
