import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { screenHeight } from '@/core/utils/screen'
import noListing from '@assets/images/no_listing.png'

export function EmptyProductList() {
  return (
    <View style={styles.column}>
      <Image source={noListing} style={styles.picture} contentFit="contain" />
      <PlainText style={styles.words}>Oops! No results found!</PlainText>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { height: screenHeight / 2, alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { height: 160, aspectRatio: 1.375 },
  words: { fontSize: 14, fontFamily: 'lato-regular' },
})
