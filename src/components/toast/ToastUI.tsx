import { useEffect, useState, type Ref } from 'react'
import { Keyboard } from 'react-native'
import { BannerToast } from './BannerToast'
import { PillToast } from './PillToast'
import { ToastType, type ToastMessage, type ToastParams } from './ToastService'
import type { ToastLook } from './useToastMotion'

type Props = { message: ToastMessage; params: ToastParams; toastRef: Ref<ToastLook> }

export function ToastUI({ message, params, toastRef }: Props) {
  const keyboardHeight = useKeyboardHeight()
  if (params.type !== ToastType.androidToast) return <BannerToast ref={toastRef} message={message} />
  return <PillToast ref={toastRef} message={message} keyboardHeight={keyboardHeight} {...params} />
}

function useKeyboardHeight() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height))
    // iOS still tells the old height when the keyboard has gone.
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return height
}
