export type FullBleedMastHeadData = {
  id?: string | number
  type?: 'image' | 'lottie' | 'video'
  foregroundImage?: string
  /** The address of a video or an animation. */
  foregroundAssetURL?: string
  /** Stands behind a picture or an animation. */
  backgroundImage?: string
  /** Shows until a video has loaded. */
  mastHeadThumbnail?: string
  condensedText?: string
  condensedThumbnail?: string
}

/** A masthead's medium as the services write it into a page's layout. */
export type MastheadLayout = {
  mastHeadImage?: string
  mastHeadSecondaryImage?: string
  mastHeadAssetType?: FullBleedMastHeadData['type']
  mastHeadURL?: string
  mastHeadThumbnail?: string
  condensedText?: string
  condensedThumbnail?: string
}

export const readMasthead = (layout: MastheadLayout = {}): FullBleedMastHeadData => ({
  type: layout.mastHeadAssetType,
  foregroundImage: layout.mastHeadImage,
  foregroundAssetURL: layout.mastHeadURL,
  backgroundImage: layout.mastHeadSecondaryImage,
  mastHeadThumbnail: layout.mastHeadThumbnail,
  condensedText: layout.condensedText,
  condensedThumbnail: layout.condensedThumbnail,
})

const mediaUrlOf = ({ type, foregroundImage, foregroundAssetURL }: FullBleedMastHeadData) =>
  type === 'image' ? foregroundImage : foregroundAssetURL

/** Whether there is all that it takes to show the medium. */
export const validateMastheadData = (entry?: FullBleedMastHeadData) =>
  Boolean(entry?.type && mediaUrlOf(entry) && (entry.type === 'video' || entry.backgroundImage))
