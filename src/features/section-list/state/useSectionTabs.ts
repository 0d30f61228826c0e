import { useEffect, useRef, useState } from 'react'
import type { SectionHandle } from '@/components/section/CollapsibleSection'
import { wait } from '@/core/utils/timing'
import type { VLPSection } from '../data/records'

type Id = VLPSection['id']

const OPENING = 500

/**
 * Which section the tabs mark, and the way to a section from its tab. The mark follows the scrolling, except while the
 * page itself scrolls to a section.
 */
export function useSectionTabs(firstId: Id, scrollTo: (section: VLPSection) => Promise<void> | undefined) {
  const [currentId, setCurrentId] = useState(firstId)
  const [handles] = useState(() => new Map<Id, SectionHandle | null>())
  const holder = useRef<unknown>(undefined)

  async function holdWhile(motion?: Promise<unknown>) {
    holder.current = motion
    await motion
    if (holder.current === motion) holder.current = undefined
  }
  useEffect(() => void holdWhile(wait(OPENING)), [])

  return {
    currentId,
    register: (id: Id, handle: SectionHandle | null) => void handles.set(id, handle),
    follow: (id: Id) => {
      if (!holder.current) setCurrentId(id)
    },
    goTo(section: VLPSection) {
      setCurrentId(section.id)
      handles.get(section.id)?.openSectionDelayed()
      void holdWhile(scrollTo(section))
    },
  }
}
