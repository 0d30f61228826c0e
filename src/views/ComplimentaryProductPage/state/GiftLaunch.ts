import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { createContext, use } from 'react'
import type { LaunchData } from '@/core/launch/LaunchProperties'
import type { analytics } from '@/framework/click-stream/postedEvents'
import type { ChosenGift, Confirmation } from '../data/records'

/** What the host opened the page with. */
export type GiftLaunch = {
  APP_DATA: LaunchData
  eventBusAnalytics?: analytics
  previousPageSource?: string
  identifier?: string
}

export const GiftLaunchContext = createContext<GiftLaunch>({ APP_DATA: {} })

export const useGiftLaunch = () => use(GiftLaunchContext)

export type GiftRoutes = {
  /** Where the customer comes from: the confirmation, for who wants another gift. */
  ProductList: { previousPageSource?: string }
  SelectedProduct: { theme: Confirmation['theme']; productDetails?: ChosenGift }
}

export type GiftScreen<Name extends keyof GiftRoutes> = NativeStackScreenProps<GiftRoutes, Name>
