import { ToastUI } from './ToastUI'
import { useKeyboardHeight } from '../keyboard/useKeyboard'
import { useToastStyle } from './useToastStyle'

/** Shows the toasts of `ToastService`, one at a time, over the page whose root mounts it. */
export function Toast() {
  const { message, params, toastUIRef } = useToastStyle()
  const keyboardHeight = useKeyboardHeight()
  if (!message) return null
  return <ToastUI message={message} params={params} keyboardHeight={keyboardHeight} toastRef={toastUIRef} />
}
