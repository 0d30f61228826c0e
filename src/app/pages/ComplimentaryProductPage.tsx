import type { analytics } from '@/framework/click-stream/legacyEvents'
import type { LaunchData } from '@/core/launch/LaunchProperties'
import { placeholder } from './placeholder'

type ComplimentaryProductPageProps = {
  APP_DATA: LaunchData
  eventBusAnalytics: analytics
  previousPageSource?: string
  identifier?: string
}

export default placeholder<ComplimentaryProductPageProps>('ComplimentaryProductPage')
