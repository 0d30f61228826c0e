/*
 * Draws the card for a payment that is still open and, beneath it, the strip with the countdown or
 * the retry link. What shows is decided by payNowDetails: its texts, its button and, through
 * paymentStatus, whether the strip is there at all. The button and a successful cancel both end in
 * navigateToPayment, which opens the payment page. The cancelling and its flag belong to the
 * parent, which passes them in.
 */
import { ActivityIndicator, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/icons/icons'
import { Picture } from '@/components/media/Picture'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import type { PayNowDetails } from '../data/records'
import { handleClickEvent } from '../trackingEvents'
import { PaymentStrip } from './PaymentStrip'
import { TrackingCard } from './TrackingCard'

type Props = {
  orderId: string
  shipmentId: string
  payNowDetails: PayNowDetails
  /** When the service told of the payment. */
  toldAt: number
  onReload: () => void
  isCancelling: boolean
  cancelPayment: (orderId: string) => Promise<boolean>
}

/** Lets the customer pay for an order that is not paid yet, or begin anew where a payment hangs. */
export function PaymentNudge({
  orderId,
  shipmentId,
  payNowDetails,
  toldAt,
  onReload,
  isCancelling,
  cancelPayment,
}: Props) {
  const { label, subLabel, ctaLabel, ctaUrl, assetUrl, subDetails } = payNowDetails
  // Upper-cased so that 'pending' and 'PENDING' compare alike below. A missing status stays
  // undefined, matches neither case and leaves the strip out.
  const status = payNowDetails.paymentStatus?.toUpperCase()

  // Both click events carry the same texts and shipment, and only the name differs. A missing
  // label is sent as 'NA', since JSON.stringify would drop an undefined key.
  const report = (clickName: string) =>
    handleClickEvent({
      clickName,
      index: 0,
      source: ctaLabel,
      context: JSON.stringify({ text: label ?? 'NA', subtext: subLabel ?? 'NA' }),
      sourceInfo: shipmentId,
    })

  // The tap is reported before ctaUrl is looked at, so a press without a link still counts but
  // opens nothing.
  function navigateToPayment() {
    report('paylater_card')
    if (!ctaUrl) return
    NavigationModule.navigateTo({
      pageName: 'PAYMENT_WEBVIEW',
      context: { orderId, shipmentId, ctaUrl },
      iosParams: `type=payment_webview&webUrl=${ctaUrl}&orderId=${orderId}`,
    })
  }

  // Goes on only when cancelPayment resolves to true; on false the customer stays on the page and
  // nothing is reported. A success sends two events, 'cancelAndRetry' and then 'paylater_card',
  // because navigateToPayment reports for itself.
  async function onCancelAndRetryPayment() {
    if (!(await cancelPayment(orderId))) return
    report('cancelAndRetry')
    navigateToPayment()
  }

  // A ctaLabel wins over the picture. Without one, an assetUrl shows as a picture, or as a spinner
  // in its place while the status is PENDING.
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
            state={isCancelling ? 'disabled' : 'default'}
            minWidth={90}
            maxWidth="50%"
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
        <PaymentStrip
          {...subDetails}
          isOpen={status === 'NONE'}
          toldAt={toldAt}
          onReload={onReload}
          isCancelling={isCancelling}
          cancelAndRetry={onCancelAndRetryPayment}
        />
      )}
    </View>
  )
}

/**
 * The strip is drawn after the card and pulled up beneath it, so the card needs its zIndex to stay
 * on top.
 */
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
})
