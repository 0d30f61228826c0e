import { host } from '@/core/host/host'

/** The host app knows whether the customer is a member, and tells its own screens. */
export const OrvantaStatusBridge = {
  getOrvantaStatus: () => host.getMembershipStatus(),
  setOrvantaStatus: (isMember: boolean) => host.setMembershipStatus(isMember),
}
