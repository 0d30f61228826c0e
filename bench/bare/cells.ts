/** What a bare cell shows, every text as it stands on the screen. */
export type BareCell = {
  id: string
  picture: string
  name: string
  text: string
  weight: string
  availability: string
  availabilityIcon?: string
  isIconWide: boolean
  /** Over the picture of a product that cannot be ordered now. */
  stock?: string
  tag?: string
  price: string
  struckPrice?: string
  percentage?: string
  memberPrice?: string
  hint?: string
}
