import { AppRegistry } from 'react-native'
import { host } from '@/core/host/host'
import { followSignIns } from '@/core/launch/customer'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { reporter } from '@/core/reporting/reporter'
import { settings } from '@/core/settings'
import { bundleVersion } from '@/core/utils/packageManifest'
import { App } from './App'
import { keepTraces } from './customerTraces'
import { syncUpdates, withUpdates } from './updates'

const APP_NAME = 'App'
const FIRST_UPDATE_CHECK_DELAY = 16

reporter.setCodeBundleId(bundleVersion)
setTimeout(syncUpdates, FIRST_UPDATE_CHECK_DELAY)

const Root = withUpdates(reporter.wrap(App))
AppRegistry.registerComponent(APP_NAME, () => Root)

host.putString(settings.host.bundleVersionKey, bundleVersion)

// The next customer must not find them, whichever page was open.
getPlatformValues().subscribeToCustomer(keepTraces)
followSignIns()
