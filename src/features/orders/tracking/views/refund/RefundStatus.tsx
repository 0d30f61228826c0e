import type { ReactNode } from 'react'
import { View } from 'react-native'
import { DashedLine } from '@/components/dashed-line/DashedLine'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import type { Amount } from '@/shop/product/records'
import { type Refund, refundModesOf, refundStepsOf } from '../../data/refunds'
import { RefundStepItem } from './RefundStepItem'

/** A refund in full: what for, why, on which ways, and how far it has come. */
export function RefundStatus({ refundDetails }: { refundDetails: Refund }) {
  const { amountBreakDowns = [], totalRefundAmounts = [] } = refundDetails.refundAmountBreakDown ?? {}
  const steps = refundStepsOf(refundDetails)
  return (
    <View style={styles.breakdown}>
      <Title>Product Details</Title>
      {refundDetails.products?.map(({ quantity, productName }, index) => (
        <Text key={index} variant="title9">
          {'•  '}
          {quantity} x {productName}
        </Text>
      ))}
      <Title>Refund reason</Title>
      <Text variant="title9">{refundDetails.refundReason}</Text>
      <Title>Payment Mode</Title>
      {refundModesOf(refundDetails).map(({ modeDisplayText, refundAmount }, index) => (
        <PaymentSource
          key={index}
          displayText={modeDisplayText}
          refundAmount={refundAmount && `₹${refundAmount}`}
          moreSpaceNeeded
        />
      ))}
      {amountBreakDowns.map(({ title, amount, colorCode }, index) => (
        <PaymentSource
          key={index}
          displayText={title}
          refundAmount={amount}
          colorCode={colorCode}
          moreSpaceNeeded
        />
      ))}
      {totalRefundAmounts.length > 0 && <DashedLine color={color.grey10} style={styles.dashes} />}
      {totalRefundAmounts.map(({ title, amount, colorCode }, index) => (
        <PaymentSource key={index} displayText={title} refundAmount={amount} colorCode={colorCode} />
      ))}
      <View style={styles.steps}>
        {steps.map((state, index) => (
          <RefundStepItem key={index} state={state} isLastItem={index === steps.length - 1} />
        ))}
      </View>
    </View>
  )
}

const Title = ({ children }: { children: ReactNode }) => (
  <Text variant="text2" color="$grey1" marginTop="$3">
    {children}
  </Text>
)

type PaymentSourceProps = {
  displayText?: string
  refundAmount?: Amount
  colorCode?: string
  moreSpaceNeeded?: boolean
}

function PaymentSource({
  displayText,
  refundAmount,
  colorCode = color.brenmarBlack,
  moreSpaceNeeded,
}: PaymentSourceProps) {
  return (
    <View style={[styles.source, moreSpaceNeeded && styles.spacious]}>
      <Text variant="title9" flexShrink={1} style={{ color: colorCode }}>
        {displayText}
      </Text>
      {!!refundAmount && (
        <Text variant="title9" style={{ color: colorCode }}>
          {refundAmount}
        </Text>
      )}
    </View>
  )
}

const styles = tokenStyles({
  breakdown: { marginTop: '$3', borderTopWidth: 1, borderTopColor: '$grey5' },
  source: { flexDirection: 'row', justifyContent: 'space-between', gap: '$3', marginTop: '$2' },
  spacious: { marginTop: '$3' },
  dashes: { marginTop: '$3' },
  steps: { marginTop: 20 },
})
