import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import type { Color } from '@/components/tokens/tokens'

type Props = {
  icon: ReactNode
  title?: string
  subTitle?: string
  subTitleColor: Color
  isApplied: boolean
  isDisabled?: boolean
  onApply: () => void
  onRemove: () => void
}

/** What a coupon gives, and the button that takes it or gives it back. */
export const CouponHead = ({
  icon,
  title,
  subTitle,
  subTitleColor,
  isApplied,
  isDisabled,
  ...actions
}: Props) => (
  <View style={styles.row}>
    {icon}
    <View style={styles.words}>
      <Text variant="title8" color={isDisabled ? '$grey3' : '$brenmarBlack'}>
        {title}
      </Text>
      {!!subTitle && (
        <Text variant="text2" color={subTitleColor}>
          {subTitle}
        </Text>
      )}
    </View>
    <Button
      size="medium"
      hierarchy="tertiary"
      state={isDisabled ? 'disabled' : 'default'}
      text={isApplied ? 'Remove' : 'Apply'}
      onPress={isApplied ? actions.onRemove : actions.onApply}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, padding: 12, paddingBottom: 6 },
  words: { flex: 1, gap: 6 },
})
