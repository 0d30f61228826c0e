import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import BottomSheet, { type BottomSheetHandle } from '@/components/bottom-sheet/BottomSheet'
import type { OrvantaSheetData } from '../types'
import { JoinedAnimation } from './JoinedAnimation'
import { OrvantaBottomSheetContent } from './OrvantaBottomSheetContent'

export type OrvantaSheetHandle = { showOrvantaBottomSheet: (product: OrvantaSheetData) => void }

type Props = { ref: Ref<OrvantaSheetHandle>; onJoined: () => void }

/** Offers the membership over the page, and celebrates whoever joins. */
export function OrvantaBottomSheet({ ref, onJoined }: Props) {
  const sheet = useRef<BottomSheetHandle>(null)
  const { bottom } = useSafeAreaInsets()
  const [product, setProduct] = useState<OrvantaSheetData>()
  const [height, setHeight] = useState(250)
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
      <BottomSheet ref={sheet} height={height} showCloseIcon={false} containerStyle={styles.sheet}>
        {product && (
          <OrvantaBottomSheetContent
            product={product}
            onJoined={celebrate}
            onHeightCalculated={(offerHeight) => setHeight(offerHeight + (bottom || 20))}
          />
        )}
      </BottomSheet>
      {isCelebrating && <JoinedAnimation onFinish={() => setIsCelebrating(false)} />}
    </>
  )
}

const styles = StyleSheet.create({ sheet: { overflow: 'hidden' } })
