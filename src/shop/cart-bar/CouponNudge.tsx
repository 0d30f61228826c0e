import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { type CouponNudgeInfo, NudgeState } from '@/shop/cart/couponNudges'

const fills: Record<string, string | undefined> = {
  [NudgeState.Applicable]: LegacyColors.GREEN[100],
  [NudgeState.Loyalty]: LegacyColors.ORVANTA_NEW,
  [NudgeState.NotApplicable]: LegacyColors.YELLOW[200],
}

export function CouponNudge({ couponData = {} }: { couponData?: CouponNudgeInfo }) {
  const { nudgeMessage, nudgeState = '', iconUrl } = couponData
  if (!nudgeMessage) return null

  const isOutOfReach = nudgeState === NudgeState.NotApplicable
  return (
    <View style={[styles.strip, { backgroundColor: fills[nudgeState] }]}>
      {!isOutOfReach && !!iconUrl && <Image source={iconUrl} contentFit="contain" style={styles.icon} />}
      <PlainText style={[Typography.text2, isOutOfReach ? Typography.textDarkGrey : Typography.textWhite]}>
        {nudgeMessage}
      </PlainText>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 4,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  icon: { width: 20, height: 20 },
})
