/*
 * Turns a picture grey and lays a band with the stock message across its top. When stockMessage
 * has nothing to say for the delivery type, the children come back untouched.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GrayScale } from '@/components/media/GrayScale'
import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import { stockMessage } from '@/shop/product/stock'

type Props = { deliveryType?: string; children?: ReactNode }

/** Says over a picture that its product cannot be delivered now. Without a picture it covers its parent. */
export function OverlayModel({ deliveryType, children }: Props) {
  const message = stockMessage(deliveryType)
  if (!message) return children
  // Placed absolutely, so it takes no room in the layout, and touches pass through it to the card.
  const band = (
    <View style={styles.band} pointerEvents="none">
      <PlainText style={[Typography.title10, Typography.textWhite]}>{message}</PlainText>
    </View>
  )
  if (!children) return band
  return (
    <View>
      <GrayScale>{children}</GrayScale>
      {band}
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: 6,
    alignItems: 'center',
    backgroundColor: 'rgba(13,13,14,0.5)',
  },
})
