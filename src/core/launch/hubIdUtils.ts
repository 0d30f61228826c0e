import { host } from '../host/host'
import { getPlatformValues } from './PlatformValues'

const getHubId = () => host.getHubId()

export const hubIdUtils = {
  getHubId,

  /** Takes over the hub that the host delivers from now, and calls back when it is another one. */
  async checkAndSetHubId(callback?: () => void) {
    const known = getPlatformValues().getValue('hubId')
    const current = (await getHubId().catch(() => known)) as typeof known
    if (current == null || String(current) === String(known)) return
    getPlatformValues().setHubId(current)
    callback?.()
  },
}

export const getkmlId = () => host.getKmlId()
