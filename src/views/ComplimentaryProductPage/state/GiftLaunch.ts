import { createContext, use } from 'react'
import type { LaunchData } from '@/core/launch/LaunchProperties'
import type { analytics } from '@/framework/click-stream/legacyEvents'

/** What the host opened the page with. */
export type GiftLaunch = {
  APP_DATA: LaunchData
  eventBusAnalytics?: analytics
  previousPageSource?: string
  identifier?: string
}

export const GiftLaunchContext = createContext<GiftLaunch>({ APP_DATA: {} })

export const useGiftLaunch = () => use(GiftLaunchContext)
