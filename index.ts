import 'expo'
import './src/platform/sharedCode'

import { AppRegistry, LogBox, Platform } from 'react-native'

import { AppRoot } from './src/app/AppRoot'

// Warnings stay in the console; on the phone they would cover the screen.
LogBox.ignoreAllLogs()

AppRegistry.registerComponent('velmora', () => AppRoot)

if (Platform.OS === 'web') AppRegistry.runApplication('velmora', { rootTag: document.getElementById('root') })
