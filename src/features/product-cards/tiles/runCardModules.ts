import { AvailabilityModule } from '@/shop/product/AvailabilityModule'
import { ProductPicture } from '@/shop/product/ProductPicture'
import { FBTStrip } from '../add-ons/FBTProducts'
import { AddButton } from '../atc/AddButton'
import { ATCButton } from '../atc/ATCButton'
import { OrvantaPriceModule } from '../price/OrvantaPriceModule'
import { PriceModuleWrapper } from '../price/PriceModuleWrapper'
import { CardPictures } from './CardPictures'
import { DescriptionBox } from './DescriptionBox'
import { PicturePages } from './PicturePages'
import { VariantProductTile } from './VariantProductTile'

/** Runs what the first cards need, for a list that still waits for them. A module otherwise runs when it is first used. */
export const runCardModules = () => [
  VariantProductTile,
  CardPictures,
  PicturePages,
  ProductPicture,
  DescriptionBox,
  AvailabilityModule,
  OrvantaPriceModule,
  PriceModuleWrapper,
  ATCButton,
  AddButton,
  FBTStrip,
]
