import { RemoteConfig, toRecord, useRemoteConfig } from '@/core/config/RemoteConfig'

const { onboarding_videos, onboardingV2_bottomsheet_data } = RemoteConfig.keys

/** Videos come in three sizes. A width that none is made for has the largest. */
export function sizeFor(width: number) {
  if (width >= 320 && width <= 360) return 320
  return width > 360 && width <= 420 ? 360 : 420
}

const none: string[] = []

/** The addresses of the videos in play order, and what the sheet under them says. */
export const useOnboardingConfig = (width: number): { videos: string[]; description?: string } =>
  useRemoteConfig([onboarding_videos, onboardingV2_bottomsheet_data], (valueOf) => ({
    videos: toRecord(valueOf(onboarding_videos))?.videos?.[sizeFor(width)] ?? none,
    description: toRecord(valueOf(onboardingV2_bottomsheet_data))?.description,
  }))
