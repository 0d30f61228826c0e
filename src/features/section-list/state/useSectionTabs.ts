import { useEffect, useRef, useState } from 'react'
import type { SectionHandle } from '@/components/section/CollapsibleSection'
import { estimatedTimeFlatlistScrollToIndex } from '@/components/section/useAnimatedSectionList'
import { wait } from '@/core/utils/timing'
import type { VLPSection } from '../data/records'

type Id = VLPSection['id']

const OPENING = 500

/**
 * Which section the tabs mark, and the way to a section from its tab. The mark follows the scrolling, except while the
 * page itself scrolls to a section.
 */
export function useSectionTabs(firstId: Id, scrollTo: (section: VLPSection) => void) {
  const [currentId, setCurrentId] = useState(firstId)
  const [handles] = useState(() => new Map<Id, SectionHandle | null>())
  const isHeld = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  function holdFor(time: number) {
    isHeld.current = true
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      isHeld.current = false
    }, time)
  }
  useEffect(() => {
    holdFor(OPENING)
    return () => clearTimeout(timer.current)
  }, [])

  return {
    currentId,
    register: (id: Id, handle: SectionHandle | null) => void handles.set(id, handle),
    follow: (id: Id) => {
      if (!isHeld.current) setCurrentId(id)
    },
    async goTo(section: VLPSection) {
      setCurrentId(section.id)
      holdFor(2 * estimatedTimeFlatlistScrollToIndex)
      scrollTo(section)
      handles.get(section.id)?.openSectionDelayed()
      // What is drawn on the way there may be higher than it was likely to be.
      await wait(estimatedTimeFlatlistScrollToIndex)
      scrollTo(section)
    },
  }
}
