import { useEffect, useRef, useState } from 'react'
import { estimatedTimeFlatlistScrollToIndex } from '@/components/section/useAnimatedSectionList'

const OPENING = 500

/** The section that the tabs mark. It follows the scrolling, except while the page itself scrolls to one. */
export function useCurrentSection(firstId?: string) {
  const [currentId, setCurrentId] = useState(firstId)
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
    follow: (id?: string) => {
      if (!isHeld.current) setCurrentId(id)
    },
    lead(id?: string) {
      setCurrentId(id)
      holdFor(estimatedTimeFlatlistScrollToIndex)
    },
  }
}
