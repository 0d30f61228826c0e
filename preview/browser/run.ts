import './furtherPages'
import { isAlone } from './connect'
import { follow } from './follow'
import { open } from './screens'

if (!isAlone) follow()
Object.assign((window as any).host, { open })
