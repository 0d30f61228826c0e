import { useRef } from 'react'
import { host } from '../host/host'
import { getPlatformValues } from './PlatformValues'
import { useOnAppear } from '../screens/HostScreen'

/** Where the host can't tell, what it told at the launch holds. */
const getHubId = async () => (await host.getHubId()) ?? getPlatformValues().getValue('hubId')
export const getkmlId = async () => (await host.getKmlId()) ?? getPlatformValues().getValue('kmlId')

export const hubIdUtils = {
  getHubId,

  /** Takes over the hub that the host delivers from now, and calls back when it is another one. */
  async checkAndSetHubId(callback?: () => void) {
    const known = getPlatformValues().getValue('hubId')
    const current = await getHubId()
    if (String(current) === String(known)) return
    getPlatformValues().setHubId(current)
    callback?.()
  },
}

/**
 * Calls back when the page comes into sight and another hub delivers than the one it shows. Another page may have
 * taken over the new hub by then.
 */
export function useOnOtherHub(listener: () => void) {
  const shown = useRef(getPlatformValues().getValue('hubId'))
  useOnAppear(async () => {
    await hubIdUtils.checkAndSetHubId()
    const current = getPlatformValues().getValue('hubId')
    if (String(current) === String(shown.current)) return
    shown.current = current
    listener()
  })
}
