/*
 * Sells the membership from within the cart, as a card that shows only when the section's value
 * says so. The two actions are made here and handed to OrvantaBody, which holds the buttons; each
 * sends its interaction event first and then calls a checkout operation. An ending text changes
 * the card's shape: without it a gradient strip with the benefits message sits on top, and with it
 * the strip gives way to a tag in the card's corner.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { DashedLine } from '@/components/dashed-line/DashedLine'
import { GradientText } from '@/components/gradient-text/GradientText'
import { Lottie } from '@/components/media/Lottie'
import { MarkupText } from '@/components/text/MarkupText'
import { Text } from '@/components/text/Text'
import { across, color, gradients } from '@/components/tokens/color'
import { fonts } from '@/components/tokens/fonts'
import { useItem, withFrameworkItem } from '@/framework/tracking/useItem'
import { AnalyticsContainerType } from '@/framework/tracking/vocabulary'
import { ProductType } from '@/shop/product/cartProduct'
import savingsFooter from '@assets/animations/savingsFooter.json'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import type { SectionProps } from '../../models/sections'
import { OrvantaBody } from './OrvantaBody'
import { StatusTag } from './StatusTag'

/** The membership, to be added with the rest of the cart. */
export const AddOrvantaCard = withFrameworkItem(function AddOrvantaCard({
  section,
}: SectionProps<'orvantaWidget'>) {
  const { addToCart, openSheet } = useCheckoutOperations()
  // Runs before the early return below, so the order of hooks is the same whether or not the card
  // is shown.
  const { itemAnalytics } = useItem({
    id: '5',
    type: AnalyticsContainerType.item.widget,
    baseContextValues: { widget: { widgetId: '5', widgetName: 'orvanta' } },
  })
  // Without a value, showOrvanta is undefined and nothing is drawn. The empty widget lets the
  // fields below be read even when the section brings none.
  const { showOrvanta, benefitsMessage = '', widget = {} } = section.value ?? {}
  if (!showOrvanta) return null
  const { variantId: productId, savings, endingOn } = widget

  // Asks for a quantity of 1 whatever the cart holds. The DIGITAL type matters later on:
  // ButtonType gives such a line a plain Remove in place of a stepper.
  const add = () => {
    itemAnalytics.sendInteractionEvent({ interactionName: 'AddOrvanta' })
    void addToCart({ productId, quantity: 1, productType: ProductType.DIGITAL })
  }
  // Leaves the cart as it is. The sheet receives the product and the message, so it needs no look
  // at this section.
  const showPlans = () => {
    itemAnalytics.sendInteractionEvent({ interactionName: 'OrvantaknowMore' })
    openSheet('orvantaPlan', { productId, benefitsMessage })
  }

  // The ending text decides three things that belong together: the strip, the rounding of the
  // card's top corners, and the tag, which draws nothing without a text.
  return (
    <View testID="orvantaWidget" style={styles.section}>
      {!endingOn && (
        <LinearGradient colors={gradients.orvantaMarron} {...across} style={styles.head}>
          <MarkupText markup={benefitsMessage} style={styles.message} />
        </LinearGradient>
      )}
      <View style={[styles.card, !!endingOn && styles.headless]}>
        <StatusTag tag={endingOn} style={styles.ending} />
        <OrvantaBody widget={widget} onAdd={add} onKnowMore={showPlans} />
        <DashedLine color={color.maroon2} thickness={0.8} dash={4} />
        <View style={styles.foot}>
          <Lottie source={savingsFooter} style={StyleSheet.absoluteFill} />
          <GradientText colors={['#630130', '#3A0019']}>
            <Text variant="title8" numberOfLines={1}>
              {savings?.savingMessage}
            </Text>
          </GradientText>
          <Text variant="text3" color="$grey1" numberOfLines={1}>
            {savings?.savingsSubText}
          </Text>
        </View>
      </View>
    </View>
  )
})

/**
 * The card rounds only its bottom corners because the strip above brings the top ones; headless
 * adds them when there is no strip. Hiding the overflow clips the tag and the foot to those
 * curves. The foot's height follows its width: 396 wide makes it 58 high.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: color.white },
  head: {
    alignItems: 'center',
    paddingHorizontal: 32,
    paddingVertical: 6.5,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  message: { fontFamily: fonts.medium.family, fontSize: 12, color: '#F6E2AA', textAlign: 'center' },
  card: {
    borderWidth: 1,
    borderColor: color.grey4,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: color.creamyWhite,
    overflow: 'hidden',
  },
  headless: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  ending: {
    alignSelf: 'flex-end',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 0,
    borderTopLeftRadius: 0,
  },
  foot: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 198 / 29,
    paddingHorizontal: 8,
    backgroundColor: color.white,
  },
})
