import { Component, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { bugsnagNotify } from '../platform/crashReports'
import { t } from '../texts/translator'
import { LoadFailure } from '../ui/LoadFailure'

/** A scene that fails to load or to draw says so and can be tried again; the rest of the application goes on. */
export class SceneBoundary extends Component<{ children: ReactNode; onRetry: () => void }, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    bugsnagNotify(error)
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <View style={styles.page}>
        <LoadFailure
          message={t('common.please_retry')}
          onRetry={() => {
            this.props.onRetry()
            this.setState({ hasFailed: false })
          }}
        />
      </View>
    )
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
})
