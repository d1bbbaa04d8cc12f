import * as crashReports from '../src/platform/crashReports'
import * as navigation from '../src/platform/navigation'

// Part of the releases that are only tried: there, scenes are opened by their keys, and errors that the application
// survives don't stay unheard.
Object.assign(globalThis, { navigation })
Object.assign(crashReports, { bugsnagNotify: console.error })
