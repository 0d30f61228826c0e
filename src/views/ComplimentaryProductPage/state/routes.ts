import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { ChosenGift, Confirmation } from '../data/records'

export type GiftRoutes = {
  /** Where the customer comes from: the confirmation, for who wants another gift. */
  ProductList: { previousPageSource?: string }
  SelectedProduct: { theme: Confirmation['theme']; productDetails?: ChosenGift }
}

export type GiftScreen<Name extends keyof GiftRoutes> = NativeStackScreenProps<GiftRoutes, Name>
