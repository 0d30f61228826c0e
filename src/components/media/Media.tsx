import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { Lottie } from './Lottie'
import { Picture } from './Picture'

type Props = {
  url: string
  /** "lottie", however it is written, names an animation; anything else is a picture. */
  type?: string
  fit?: 'cover' | 'contain'
  style?: StyleProp<ViewStyle>
  testID?: string
}

export const isLottie = (type?: string) => type?.toLowerCase() === 'lottie'

/** What a service gives to look at, whichever kind it is. */
export const Media = ({ url, type, fit = 'contain', style, testID }: Props) =>
  isLottie(type) ? (
    <Lottie source={url} fit={fit} style={style} testID={testID} />
  ) : (
    <Picture source={url} contentFit={fit} style={style as StyleProp<ImageStyle>} testID={testID} />
  )
