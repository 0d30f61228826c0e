import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'

type Props = { imageUrl: string; top?: number }

/** A label over a card's corner, such as "Bestseller", as wide as its picture makes it. */
export const ProductTag = ({ imageUrl, top = 12 }: Props) => (
  <Image
    source={imageUrl}
    style={[styles.tag, { top }]}
    contentFit="contain"
    contentPosition="left"
    pointerEvents="none"
    testID="productTag"
  />
)

const styles = StyleSheet.create({ tag: { position: 'absolute', left: 0, width: 160, height: 20 } })
