import { LinearGradient } from 'expo-linear-gradient'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import BottomSheet, { type BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import LegacyColors from '@/components/tokens/LegacyColors'
import type { OrvantaSheetData } from '../types'
import { JoinedAnimation } from './JoinedAnimation'
import { OrvantaBottomSheetContent } from './OrvantaBottomSheetContent'

export type OrvantaSheetHandle = { showOrvantaBottomSheet: (product: OrvantaSheetData) => void }

type Props = { ref: Ref<OrvantaSheetHandle>; onJoined: () => void }

/** Offers the membership over the page, and celebrates whoever joins. */
export function OrvantaBottomSheet({ ref, onJoined }: Props) {
  const sheet = useRef<BottomSheetHandle>(null)
  const [product, setProduct] = useState<OrvantaSheetData>()
  const [isCelebrating, setIsCelebrating] = useState(false)

  useImperativeHandle(ref, () => ({
    showOrvantaBottomSheet(next) {
      setProduct(next)
      sheet.current?.showSheet()
    },
  }))

  const celebrate = () => {
    onJoined()
    sheet.current?.hideSheet()
    setIsCelebrating(true)
  }
  return (
    <>
      <BottomSheet
        ref={sheet}
        height="content"
        background={<LinearGradient colors={maroon} style={StyleSheet.absoluteFill} />}
        showCloseIcon={false}
        containerStyle={styles.sheet}
      >
        {product && <OrvantaBottomSheetContent product={product} onJoined={celebrate} />}
      </BottomSheet>
      {isCelebrating && <JoinedAnimation onFinish={() => setIsCelebrating(false)} />}
    </>
  )
}

const { 100: nearBlack, 200: darkMaroon, 300: lightMaroon } = LegacyColors.MAROON
const maroon = [lightMaroon, darkMaroon, nearBlack] as const

const styles = StyleSheet.create({ sheet: { overflow: 'hidden' } })
