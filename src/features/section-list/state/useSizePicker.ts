import { useRef, useState } from 'react'
import { wait } from '@/core/utils/timing'
import { vlpEvents } from '../analytics/vlpEvents'
import type { SizeFilter, SizeOption } from '../data/records'
import { type FilterChange, isAllSizes, type Selection } from '../data/selection'
import { useListing } from './ListingContext'

/** How long the mark shows on the size that was picked, before the sizes close. */
const PAUSE = 200

/** Opens the sizes, and applies the one that the customer picks. */
export function useSizePicker(
  sizes: SizeFilter = {},
  selection: Selection,
  setFilters: (change: FilterChange) => void,
) {
  const listing = useListing()
  const [isOpen, setIsOpen] = useState(false)
  const [picked, setPicked] = useState<SizeOption>()
  const isClosing = useRef(false)

  return {
    isOpen,
    picked,
    open() {
      vlpEvents.sizesOpened(sizes, selection, listing)
      setIsOpen(true)
    },
    close: () => setIsOpen(false),
    async pick(size: SizeOption) {
      if (isClosing.current) return
      isClosing.current = true
      setPicked(size)
      await wait(PAUSE)
      isClosing.current = false
      if (isAllSizes(size)) vlpEvents.sizeLifted(sizes, selection, listing)
      else vlpEvents.sizePicked(sizes, size, listing)
      setIsOpen(false)
      setFilters({ type: 'filter', filter: size })
    },
  }
}
