import type { ReactNode } from 'react'
import { host } from '@/core/host/host'
import { AppBarBrenmar } from './AppBarBrenmar'

type Props = { showNavigationBar?: boolean; pageTitle?: string; children?: ReactNode }

/** Frames a page that the host opens as a screen of its own: the way back closes that screen. */
export function PageView({ showNavigationBar = true, pageTitle = '', children }: Props) {
  return (
    <>
      {showNavigationBar && <AppBarBrenmar title={pageTitle} backNavigationHandler={host.closeScreen} />}
      {children}
    </>
  )
}
