import type { Ref } from 'react'
import { BannerToast } from './BannerToast'
import { PillToast } from './PillToast'
import { ToastType, type ToastMessage, type ToastParams } from './ToastService'
import type { ToastLook } from './useToastMotion'

type Props = {
  message: ToastMessage
  params: ToastParams
  keyboardHeight: number
  toastRef: Ref<ToastLook>
}

export function ToastUI({ message, params, keyboardHeight, toastRef }: Props) {
  if (params.type !== ToastType.androidToast) return <BannerToast ref={toastRef} message={message} />
  return <PillToast ref={toastRef} message={message} keyboardHeight={keyboardHeight} {...params} />
}
