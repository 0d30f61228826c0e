/*
 * Fills a bottom sheet with the cost of cancelling and the reason for it. CancellationSheet picks
 * the texts by the type of shipment and hands them to the content component, which lays out the
 * paragraphs, a link to the terms and a confirm button. The parent holds the ref to the sheet, and
 * the confirm button does nothing but call onHide.
 */
import type { Ref } from 'react'
import { View } from 'react-native'
import BottomSheet, { type BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import { DashedLine } from '@/components/dashed-line/DashedLine'
import { AnimatedPressable } from '@/components/pressable/AnimatedPressable'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import type { ShipmentDetail } from '../../data/records'

/**
 * The ref comes in as a plain prop and goes straight to BottomSheet, so the parent's handle drives
 * the sheet itself.
 */
type Props = { ref: Ref<BottomSheetHandle>; shipment: ShipmentDetail; onHide: () => void }

/** Says what cancelling costs and why. Express shipments have texts of their own. */
export function CancellationSheet({ ref, shipment, onHide }: Props) {
  const { deliveryDetails, cancellationPolicyDetails, cancellationPolicyBanner } = shipment
  // Only the exact type 'EXPRESS' counts; another type, or missing delivery details, takes the
  // banner's texts.
  const isExpress = deliveryDetails?.shipmentType === 'EXPRESS'
  // Title, reason, note and button label all come from the one source chosen here, with no falling
  // back to the other. If that source is missing, the four are undefined.
  const texts = isExpress ? cancellationPolicyDetails : cancellationPolicyBanner
  // The paragraph on what the cancellation is comes from cancellationPolicyDetails for any type of
  // shipment, unlike the texts chosen above.
  return (
    <BottomSheet ref={ref} height="content" bottomSpace={0} showCloseIcon={false}>
      <CancellationBottomSheetContent
        title={texts?.title}
        topSubTitle={cancellationPolicyDetails?.whatsTheCancellationTitle}
        topDescription={cancellationPolicyDetails?.whatsTheCancellationMessage}
        subTitle={texts?.whyFeeTitle}
        description={texts?.policyNote}
        ctaLabel={texts?.policyNoteConfirmCTA}
        hideBottomSheetHandler={onHide}
      />
    </BottomSheet>
  )
}

/**
 * Each text is optional because the record it is read from may be absent.
 */
type ContentProps = {
  title?: string
  topSubTitle?: string
  topDescription?: string
  subTitle?: string
  description?: string
  ctaLabel?: string
  hideBottomSheetHandler: () => void
}

function CancellationBottomSheetContent({
  title,
  topSubTitle,
  topDescription,
  subTitle,
  description,
  ctaLabel,
  hideBottomSheetHandler,
}: ContentProps) {
  // The first paragraph needs both its heading and its text, so a heading never stands there
  // alone. The second is drawn without a check. The link opens a web view that is told only its
  // title.
  return (
    <View>
      <View style={styles.head}>
        <Text variant="title2" color="$textPrimary">
          {title}
        </Text>
      </View>
      <View style={styles.body}>
        {!!topSubTitle && !!topDescription && <Paragraph title={topSubTitle} text={topDescription} />}
        <Paragraph title={subTitle} text={description} />
        <AnimatedPressable
          role="link"
          hitSlop={5}
          style={styles.link}
          onPress={() => NavigationModule.navigateToWebView({ title: 'Terms and Conditions' })}
        >
          <Text variant="text2" color="$heartyRed">
            Cancellation & Reschedule Policy
          </Text>
          <DashedLine color={color.heartyRed} />
        </AnimatedPressable>
        <AnimatedPressable role="button" style={styles.confirm} onPress={hideBottomSheetHandler}>
          <Text variant="title6" color="$white">
            {ctaLabel}
          </Text>
        </AnimatedPressable>
      </View>
    </View>
  )
}

/**
 * The text is cut after four lines, while the heading may run on.
 */
const Paragraph = ({ title, text }: { title?: string; text?: string }) => (
  <View>
    <Text variant="title5" color="$smokeyGreyDark">
      {title}
    </Text>
    <Text variant="title6" color="$smokeyGreyDark" numberOfLines={4} marginTop="$1">
      {text}
    </Text>
  </View>
)

/**
 * The link's width bounds both its words and the dashed line beneath them, so longer words need a
 * wider link.
 */
const styles = tokenStyles({
  head: {
    padding: '$4',
    borderTopLeftRadius: '$16',
    borderTopRightRadius: '$16',
    backgroundColor: '$grey6',
  },
  body: { gap: '$4', padding: '$4' },
  link: { width: 180 },
  confirm: { alignItems: 'center', padding: '$4', borderRadius: '$12', backgroundColor: '$heartyRed' },
})
