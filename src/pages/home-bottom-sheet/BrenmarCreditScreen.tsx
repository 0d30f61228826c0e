import BottomSheet from '@/components/bottom-sheet/BottomSheet'
import { screenWidth } from '@/core/utils/screen'
import { useScreen } from '@/framework/tracking/useScreen'
import { InfoCommunication } from './InfoCommunication'
import type { SheetProps } from './model'
import { useModal } from './useModal'

/** Tells of a credit that makes up for a bad delivery. */
export function BrenmarCreditScreen({ model, identifier }: SheetProps) {
  useScreen({ screenName: 'temp', referrerScreenInfoNative: 'NA' })
  const { sheet, hide, handleModalClose } = useModal(identifier)
  const { media, title, message, ctaText } = model.widgetData ?? {}
  return (
    <BottomSheet
      ref={sheet}
      height={screenWidth / 0.72}
      containerStyle={{ overflow: 'hidden' }}
      onClose={handleModalClose}
    >
      <InfoCommunication
        type="brenmarCredit"
        backgroundMedia={media?.[0]?.url}
        title={title}
        subtext={message}
        cta={{ text: ctaText, onPress: hide }}
      />
    </BottomSheet>
  )
}
