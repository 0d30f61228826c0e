import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { across } from '@/components/tokens/color'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { isConclusive, noAnswer } from '@/core/requests/requestResult'
import { changeCart, refreshCart } from '@/shop/cart/cart'
import { addOrvanta } from '@/shop/cart/cartService'
import { refreshCoupons } from '@/shop/cart/couponNudges'
import { quantityIn } from '@/shop/cart/records'
import { tellRefusal } from '@/shop/cart/steps'

type Props = { membershipId: string; text?: string; onJoined: () => void }

export function JoinButton({ membershipId, text, onJoined }: Props) {
  const { isJoining, join } = useJoin(membershipId, onJoined)
  return (
    <Pressable role="button" disabled={isJoining} onPress={join}>
      <LinearGradient colors={gold} {...across} style={styles.button}>
        {isJoining ? (
          <ActivityIndicator color={LegacyColors.MAROON[300]} />
        ) : (
          <PlainText style={Typography.title6}>{text}</PlainText>
        )}
      </LinearGradient>
    </Pressable>
  )
}

const { ORANGE, YELLOW } = LegacyColors
const gold = [ORANGE, YELLOW[300], YELLOW[500], YELLOW[500], YELLOW[300], ORANGE] as const

/** Puts the membership into the cart. Where the answer leaves open whether it did, the cart tells. */
function useJoin(membershipId: string, onJoined: () => void) {
  const [isJoining, setIsJoining] = useState(false)

  async function join() {
    setIsJoining(true)
    const customerKey = getPlatformValues().getCutomerKey()
    const answer = await changeCart(() => addOrvanta(customerKey, membershipId))
    const reading = refreshCart(customerKey)
    const hasJoined = isConclusive(answer)
      ? answer.status === 'success'
      : quantityIn(await reading, membershipId) > 0
    setIsJoining(false)
    if (getPlatformValues().getCutomerKey() !== customerKey) return

    if (!hasJoined) {
      tellRefusal(answer.status === 'error' ? answer : noAnswer)
      return
    }
    refreshCoupons()
    onJoined()
  }
  return { isJoining, join }
}

const styles = StyleSheet.create({
  button: { height: 48, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
})
