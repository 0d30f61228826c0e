import './furtherPages'
import { AppRegistry } from 'react-native'
import { launched } from './connect'

AppRegistry.runApplication('App', { initialProps: launched, rootTag: document.getElementById('root') })
