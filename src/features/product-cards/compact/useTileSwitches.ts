import { useABConfig } from '@/core/config/experiments'

const everythingOn = {
  showdeliveryTAT: true,
  showDescription: true,
  showPieces: true,
  showServes: true,
  showTags: true,
}

type TileSwitches = Partial<typeof everythingOn> & { isRNPDPEnabled?: boolean }

/** What the customer's experiment lets a compact tile show. One that names some switches has the others off. */
export function useTileSwitches(): TileSwitches {
  const config = useABConfig('VLP_Experiment')?.config
  const named = config?.vlpABConfig ?? {}
  return {
    ...(Object.keys(named).length > 0 ? named : everythingOn),
    isRNPDPEnabled: config?.isRNPDPEnabled,
  }
}
