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

const mediaUrlOf = ({ type, foregroundImage, foregroundAssetURL }: FullBleedMastHeadData) =>
  type === 'image' ? foregroundImage : foregroundAssetURL

/** Whether there is all that it takes to show the medium. */
export const validateMastheadData = (entry?: FullBleedMastHeadData) =>
  Boolean(entry?.type && mediaUrlOf(entry) && (entry.type === 'video' || entry.backgroundImage))
