import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard } from 'react-native'

/** Tells how much of the screen the keyboard covers, whenever it comes or goes. */
export function useOnKeyboard(listener: (height: number) => void) {
  const tell = useEffectEvent(listener)
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) => tell(event.endCoordinates.height))
    // iOS still tells the old height when the keyboard has gone.
    const hidden = Keyboard.addListener('keyboardDidHide', () => tell(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
}

export function useKeyboardHeight() {
  const [height, setHeight] = useState(0)
  useOnKeyboard(setHeight)
  return height
}
