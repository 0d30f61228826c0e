import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Card, ChevronRight } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { ToastService } from '@/components/toast/ToastService'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { NavigationModule } from '@/core/navigation/NavigationModule'
import { useCountdown } from '@/core/utils/useCountdown'
import type { PayNowDetails } from '../data/records'
import { cancelPaymentAndRetry } from '../data/trackingServices'
import { handleClickEvent } from '../trackingEvents'
import { TrackingCard } from './TrackingCard'

type Props = {
  orderId: string
  shipmentId: string
  payNowDetails: PayNowDetails
  /** When the service told of the payment, whose remaining time counts from there. */
  toldAt: number
  onReload: () => void
}

/** Lets the customer pay for an order that is not paid yet, or begin anew where a payment hangs. */
export function PaymentNudge({ orderId, shipmentId, payNowDetails, toldAt, onReload }: Props) {
  const { label, subLabel, ctaLabel, ctaUrl, assetUrl, subDetails = {} } = payNowDetails
  const { timerThresholdInSecond = 0, timerElapsedInSecond = 0 } = subDetails
  const status = payNowDetails.paymentStatus?.toUpperCase()
  const secondsLeft = timerThresholdInSecond - timerElapsedInSecond
  const [isCancelling, setIsCancelling] = useState(false)

  const report = (clickName: string) =>
    handleClickEvent({
      clickName,
      index: 0,
      source: ctaLabel,
      context: JSON.stringify({ text: label ?? 'NA', subtext: subLabel ?? 'NA' }),
      sourceInfo: shipmentId,
    })

  function navigateToPayment() {
    report('paylater_card')
    if (!ctaUrl) return
    NavigationModule.navigateTo({
      pageName: 'PAYMENT_WEBVIEW',
      context: { orderId, shipmentId, ctaUrl },
      iosParams: `type=payment_webview&webUrl=${ctaUrl}&orderId=${orderId}`,
    })
  }

  async function onCancelAndRetryPayment() {
    setIsCancelling(true)
    const result = await cancelPaymentAndRetry(orderId)
    setIsCancelling(false)
    if (result.status === 'error') return ToastService.showToast(result.message)
    report('cancelAndRetry')
    navigateToPayment()
  }

  return (
    <View>
      <TrackingCard style={styles.card}>
        <View style={styles.icon}>
          <Card />
        </View>
        <View style={styles.words}>
          {!!label && <Text variant="title8">{label}</Text>}
          {!!subLabel && (
            <Text variant="text2" color="$grey1">
              {subLabel}
            </Text>
          )}
        </View>
        {ctaLabel ? (
          <Button
            size="small"
            text={ctaLabel}
            width={90}
            buttonStyle={styles.button}
            onPress={navigateToPayment}
          />
        ) : (
          !!assetUrl &&
          (status === 'PENDING' ? (
            <ActivityIndicator size="small" color={color.yolkYellow3} />
          ) : (
            <Picture source={assetUrl} contentFit="contain" style={styles.icon} />
          ))
        )}
      </TrackingCard>
      {(status === 'NONE' || status === 'PENDING') && (
        <TrackingCard style={styles.strip}>
          <Text variant="text2" color="$grey8" style={styles.words}>
            {status === 'NONE' && '₹  '}
            {subDetails.label || 'Payment will be made for all shipments'}
          </Text>
          {subDetails.ctaLabel ? (
            <AnimatedPressable
              role="button"
              hitSlop={10}
              disabled={isCancelling}
              style={styles.link}
              onPress={onCancelAndRetryPayment}
            >
              <Text variant="title8" color="$heartyRed">
                {subDetails.ctaLabel}
              </Text>
              {isCancelling ? (
                <ActivityIndicator size={18} color={color.heartyRed} />
              ) : (
                <ChevronRight size={18} color={color.heartyRed} />
              )}
            </AnimatedPressable>
          ) : (
            secondsLeft > 0 && (
              <Counter
                label={subDetails.timerLabel}
                deadline={toldAt + secondsLeft * 1000}
                onCounterEnds={onReload}
              />
            )
          )}
        </TrackingCard>
      )}
    </View>
  )
}

type CounterProps = { label?: string; deadline: number; onCounterEnds: () => void }

const twoDigits = (value: number) => String(value).padStart(2, '0')

function Counter({ label = '', deadline, onCounterEnds }: CounterProps) {
  const left = useCountdown(deadline)
  const isOver = left === 0
  const end = useEffectEvent(onCounterEnds)
  useEffect(() => {
    if (isOver) end()
  }, [isOver])

  return (
    <Text variant="title8">
      {label} {twoDigits(Math.floor(left / 60))}:{twoDigits(left % 60)}
    </Text>
  )
}

const styles = tokenStyles({
  card: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$3',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  button: { height: 38 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    marginTop: -8,
    paddingTop: 8 + 10,
    paddingBottom: 10,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  link: { flexDirection: 'row', alignItems: 'center' },
})
