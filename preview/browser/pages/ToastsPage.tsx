import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ToastService, ToastType, type ToastParams } from '@/components/toast/ToastService'
import { color } from '@/components/tokens/color'

const pill = (state?: ToastParams['state']): ToastParams => ({ type: ToastType.androidToast, state })

const toasts: [message: string, params?: ToastParams][] = [
  ['Failed to reorder your items, please retry later.'],
  ['OTP Sent Again', pill('success')],
  ['Unable to Apply Coupon', pill('error')],
  ['Your slot is about to close', pill('warning')],
  ['Back online', pill()],
]

/** Raises toasts of both looks. Those raised while one shows wait their turn. */
export function ToastsPage() {
  return (
    <View style={styles.page}>
      {toasts.map(([message, params]) => (
        <Button
          key={message}
          hierarchy="secondary"
          text={params?.type === ToastType.androidToast ? `Pill, ${params.state ?? 'plain'}` : 'Banner'}
          onPress={() => ToastService.showToast(message, params)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', gap: 12, padding: 16, backgroundColor: color.white },
})
