import { createPressGate } from '@/core/utils/timing'

/** Of presses that follow each other at once, wherever on the page, only the first opens a page. */
export const isFirstPress = createPressGate()
