/*
 * Draws a centred picture, two lines of text and a button that opens the search. It takes no props
 * and keeps no state, so the page that shows it decides when there is nothing to list.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import noListing from '@assets/images/no_listing.png'

/** For customers who have yet to order: the way to the products. */
export const EmptyHistory = () => (
  <View style={styles.page}>
    <Picture source={noListing} contentFit="contain" style={styles.picture} />
    <Text variant="text1">No orders to display. Browse our products</Text>
    <Text variant="text1">to place your first order!</Text>
    <Button
      text="Explore Products"
      size="small"
      hierarchy="secondary"
      width={130}
      marginTop="$4"
      onPress={() => NavigationModule.goToSearch({ previousPageSource: 'orderhistroy' })}
    />
  </View>
)

/**
 * The picture's width follows from its height and ratio: 160 × 1.375 = 220.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { height: 160, aspectRatio: 1.375, marginBottom: 12 },
})
