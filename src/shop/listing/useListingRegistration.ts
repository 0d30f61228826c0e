import { useEffect, useRef } from 'react'
import { useRegisterPage, useScreenRevisitSourceUpdate } from '@/core/navigation/previousPage'

/** The host names this listing, and the category on show, as the source of the screen opened next. */
export function useListingRegistration(
  pageName: string,
  openedCategory: number,
  shownCategory = openedCategory,
) {
  const sourceInfoRef = useRef(shownCategory)
  useEffect(() => {
    sourceInfoRef.current = shownCategory
  }, [shownCategory])
  useRegisterPage({ pageName, extraData: String(openedCategory) })
  useScreenRevisitSourceUpdate({ pageName, sourceInfoRef })
}
