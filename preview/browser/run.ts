import './furtherPages'
import { follow } from '../host/follow'
import { isAlone, pretend } from './connect'
import { screens } from './screens'

if (!isAlone) follow(pretend, screens)
Object.assign((window as any).host, { open: screens.open })
