import { Component, type ReactNode } from 'react'

import { bugsnagNotify } from '../platform/crashReports'
import type { SceneKey } from '../platform/navigation'
import { SceneFailure } from './SceneFailure'
import { forgetScene } from './scenes'

/** A scene that fails to load or to draw says so and can be tried again; the rest of the application goes on. */
export class SceneBoundary extends Component<{ children: ReactNode; scene: SceneKey }, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    // So that its code is asked for again, here or when the scene is opened the next time.
    forgetScene(this.props.scene)
    bugsnagNotify(error)
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return <SceneFailure scene={this.props.scene} onRetry={() => this.setState({ hasFailed: false })} />
  }
}
