/*
 * Hands each requested haptic type straight on to the host.
 */
import { host } from '../host/host'
import type { HapticType } from '../host/types'

export type { HapticType }

export const HapticEffect = { trigger: (type: HapticType) => host.haptic(type) }
