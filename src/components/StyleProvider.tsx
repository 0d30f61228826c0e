import type { PropsWithChildren } from 'react'

/** The one place around every page for what all its components share. The tokens are constants and need none. */
export const StyleProvider = ({ children }: PropsWithChildren) => children
