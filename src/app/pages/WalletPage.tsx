import type { analytics } from '@/framework/click-stream/legacyEvents'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { placeholder } from './placeholder'

type WalletPageProps = Omit<LaunchProperties, 'pageName'> & { analytics: analytics }

export default placeholder<WalletPageProps>('WalletPage')
