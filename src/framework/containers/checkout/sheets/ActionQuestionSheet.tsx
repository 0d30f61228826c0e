import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { CartSheet } from './CartSheet'
import type { SheetHandle } from './createSheets'
import type { ActionQuestionPayload } from './payloads'
import { usePayload } from './usePayload'

/** Asks the customer a short question, which any way of closing the sheet also answers. */
export function ActionQuestionSheet({ ref }: { ref?: Ref<SheetHandle<ActionQuestionPayload>> }) {
  const { payload, sheet, close } = usePayload(ref, ({ title }) => Boolean(title))
  const answer = () => {
    void payload?.onPrimaryCtaPress?.()
    close()
  }

  return (
    <CartSheet ref={sheet} onClose={payload?.onClosePress}>
      <View testID="actionQuestionSheet">
        <View style={styles.body}>
          <Text testID="actionQuestionTitle" variant="title4">
            {payload?.title}
          </Text>
          <Text testID="actionQuestionDescription">{payload?.description}</Text>
          <View style={styles.buttons}>
            {!!payload?.secondaryCtaText && (
              <Button
                testID="cancleButton"
                hierarchy="secondary"
                text={payload.secondaryCtaText}
                onPress={close}
                flex={1}
              />
            )}
            <Button testID="confirmButton" text={payload?.primaryCtaText} onPress={answer} flex={1} />
          </View>
        </View>
      </View>
    </CartSheet>
  )
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 78 },
})
