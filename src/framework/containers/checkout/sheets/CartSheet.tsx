import type { ComponentProps } from 'react'
import BottomSheet from '@/components/bottom-sheet/BottomSheet'
import { GrabBar } from '@/components/bottom-sheet/GrabBar'

type Props = ComponentProps<typeof BottomSheet> & { barOpacity?: number }

/** The frame of the cart's sheets: as high as what is in it, with a bar to drag it by. */
export const CartSheet = ({ barOpacity, children, ...sheet }: Props) => (
  <BottomSheet height="content" duration={400} showCloseIcon={false} {...sheet}>
    <GrabBar opacity={barOpacity} />
    {children}
  </BottomSheet>
)
