/*
 * Holds what stands in for search results: a reload offer, a full error state built around that
 * offer, a notice for no connection, and a placeholder while loading. They keep no state and fetch
 * nothing. Trying again is left to the callback that the owner passes in.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ErrorIllustration } from '@/components/error-screen/ErrorIllustration'
import { Retry } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { Shimmer } from '@/components/shimmer/Shimmer'
import { ShimmerBlock } from '@/components/shimmer/ShimmerBlock'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { screenWidth } from '@/core/utils/screen'
import noListing from '@assets/images/no_listing.png'

/** Says that results could not be loaded, be it all of them or the next ones, and offers to try again. */
export const ReloadOffer = ({ onReload }: { onReload: () => void }) => (
  <View style={styles.offer} testID="searchError">
    <Message text="Error occurred while loading page" />
    <Button
      size="small"
      hierarchy="tertiary"
      text="Reload"
      iconType="leading"
      LeadingIcon={<Retry size={14} color={color.heartyRed} />}
      onPress={onReload}
    />
  </View>
)

/**
 * Wraps the same offer that the list footer uses on its own, so the wording, the button and the
 * testID stay alike for a failed first page and a failed later one.
 */
export const ErrorState = (props: { onReload: () => void }) => (
  <View style={styles.state}>
    <ErrorIllustration />
    <ReloadOffer {...props} />
  </View>
)

/**
 * Offers no button, unlike the error state, so going on from here is up to the screen around it.
 */
export const NoInternetState = () => (
  <View style={styles.state} testID="noInternet">
    <Picture source={noListing} style={styles.picture} contentFit="contain" />
    <Message text="No internet connection" />
  </View>
)

/**
 * Shared by the offer and the offline notice. It may stand below them although it is a const,
 * because they read it only when they render, after the module has loaded.
 */
const Message = ({ text }: { text: string }) => (
  <Text variant="title9" color="$grey2" textAlign="center" style={styles.message}>
    {text}
  </Text>
)

/**
 * Draws six rows, whatever the number of results will be, and the container cuts off those that do
 * not fit. The index is good enough as a key because the rows never change order.
 */
export const ResultShimmer = () => (
  <Shimmer style={styles.shimmer} testID="searchShimmer">
    {Array.from({ length: 6 }, (_, index) => (
      <View key={index} style={styles.row}>
        <View style={styles.words}>
          <ShimmerBlock style={[styles.bar, styles.name]} />
          <ShimmerBlock style={[styles.bar, styles.price]} />
          <View style={styles.line}>
            <ShimmerBlock style={[styles.bar, styles.short, styles.tall]} />
            <ShimmerBlock style={[styles.bar, styles.short]} />
            <ShimmerBlock style={[styles.bar, styles.short]} />
          </View>
          <View style={[styles.line, styles.delivery]}>
            <ShimmerBlock style={styles.circle} />
            <ShimmerBlock style={[styles.bar, styles.promise]} />
          </View>
        </View>
        <ShimmerBlock style={styles.image} />
      </View>
    ))}
  </Shimmer>
)

/**
 * The words and the image measure the same as in ResultRow, screenWidth - 138 and 106 by 72, so
 * little moves when the results arrive; change them together. Order counts where styles are
 * combined: name and tall come after bar, so their height of 20 wins over its 16. The picture is
 * 160 * 1.375 = 220 wide.
 */
const styles = tokenStyles({
  state: { alignItems: 'center', paddingTop: '$12' },
  offer: { alignItems: 'center' },
  picture: { height: 160, aspectRatio: 1.375 },
  message: { marginTop: '$4', marginBottom: '$2' },
  shimmer: { flex: 1, overflow: 'hidden', paddingHorizontal: '$4' },
  row: { flexDirection: 'row', marginVertical: '$4' },
  words: { width: screenWidth - 138, gap: '$2' },
  bar: { height: 16, borderRadius: 4 },
  name: { width: '90%', height: 20 },
  price: { width: '60%' },
  line: { flexDirection: 'row', alignItems: 'center', gap: '$2' },
  short: { width: '20%' },
  tall: { height: 20 },
  delivery: { marginTop: 2 },
  circle: { width: 20, height: 20, borderRadius: 10 },
  promise: { width: '50%' },
  image: { width: 106, height: 72, borderRadius: 12 },
})
