import { ToastUI } from './ToastUI'
import { useToastStyle } from './useToastStyle'

/** Shows the toasts of `ToastService`, one at a time, over the page whose root mounts it. */
export function Toast() {
  const { message, params, toastUIRef } = useToastStyle()
  return <ToastUI message={message} params={params} toastRef={toastUIRef} />
}
