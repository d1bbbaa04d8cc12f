import 'expo'
import './src/platform/sharedCode'

import { AppRegistry, Platform } from 'react-native'

import { AppRoot } from './src/app/AppRoot'

AppRegistry.registerComponent('velmora', () => AppRoot)

if (Platform.OS === 'web') AppRegistry.runApplication('velmora', { rootTag: document.getElementById('root') })
