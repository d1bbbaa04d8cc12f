import { Component, type ReactNode } from 'react'

import { bugsnagNotify } from '../platform/crashReports'
import type { SceneKey } from '../platform/navigation'
import { SceneFailure } from './SceneFailure'

/** A scene that fails to load or to draw says so and can be tried again; the rest of the application goes on. */
export class SceneBoundary extends Component<{ children: ReactNode; scene: SceneKey }, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch = bugsnagNotify

  render() {
    if (!this.state.hasFailed) return this.props.children
    return <SceneFailure scene={this.props.scene} onRetry={() => this.setState({ hasFailed: false })} />
  }
}
