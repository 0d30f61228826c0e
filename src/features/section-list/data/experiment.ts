/**
 * Gives the shape of what an experiment may configure on a listing: features of the page, and for
 * each section new labels and card switches. These are types only, so nothing is checked at run
 * time.
 */
export type SectionSettings = {
  id?: string
  configurable?: {
    Header?: string
    SubHeader?: string
    GrossWeightLabel?: string
    NetWeightLabel?: string
    PiecesLabel?: string
    CookingTimeLabel?: string
  }
  /**
   * Has to be completed from a page kind's full set before `factsOf` can take it.
   */
  visibilityConfig?: Partial<CardSwitches>
}

export type CardSwitches = {
  isCohortPriceComparison: boolean
  isOrvantaPriceComparison: boolean
  isNetWeight: boolean
  isPieces: boolean
  isGrossWeight: boolean
  isRmSizeHeader: boolean
  isCookingTime: boolean
  isSpicynessIndex: boolean
  isMiniDescriptionTag: boolean
}

export type VLPExperiment = {
  isCollectionGroupingEnabled?: boolean
  isDynamicPricingEnabled?: boolean
  isQuickFilterEnabled?: boolean
  isSizeFilterEnabled?: boolean
  showSectionTitleList?: boolean
  showVLPMastheadVideo?: boolean
  showMastheadInwardText?: boolean
  /** The most variants that a section of earlier purchases shows as cards. */
  PrevBoughtLayoutThreshold?: number
  sections?: SectionSettings[]
  isRNPDPEnabled?: boolean
}
