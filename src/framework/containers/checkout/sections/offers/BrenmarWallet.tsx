/*
 * Shows the wallet's balance beside a switch for using it. The switch displays what the wallet
 * prop says and nothing is kept here, so a flip shows only once a changed wallet comes in.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/components/media/Picture'
import { Switch } from '@/components/switch/Switch'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { replaceHtmlTag } from '@/core/utils/parsing'
import { inRupees } from '@/shop/price/rupees'
import type { Wallet } from '../../models/offers'
import { useCheckoutOperations } from '../../state/CheckoutContext'

/** Lets the customer pay with what is in the wallet. */
export function BrenmarWallet({ wallet }: { wallet: Wallet }) {
  // An empty object is a valid wallet: OfferAndBenefitSection passes one when there is none, which
  // gives a balance of 0 and a switch that is off and disabled.
  const { isSelected = false, isEditable = false, iconUrl, usable, message } = wallet
  const { toggleWallet } = useCheckoutOperations()
  const total = usable?.total ?? 0

  // Switching off passes at any balance, so a selected wallet that has run empty can still be
  // taken out. Switching on calls the checkout at a total of 50, say, and does nothing at 0.
  const toggle = (isWanted: boolean) => {
    // An empty wallet can only be left out.
    if (!isWanted || total > 0) void toggleWallet(isWanted)
  }
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Picture source={iconUrl} contentFit="contain" style={styles.icon} />
        <Text variant="title8" color="$smokeyGreyLight" flex={1}>
          Brenmar Wallet Balance: <Text variant="title8">{inRupees(total)}</Text>
        </Text>
        <Switch
          accessibilityLabel="Use the wallet"
          value={isSelected}
          isDisabled={!isEditable}
          onChange={toggle}
        />
      </View>
      {!!message && (
        <Text variant="text2" color="$yolkYellow1" marginLeft={6}>
          {replaceHtmlTag(message)}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.grey4,
    backgroundColor: color.white,
  },
  icon: { width: 24, height: 24 },
})
