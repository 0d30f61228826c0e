import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { placeholder } from './placeholder'

export const HomeBottomSheetPage = placeholder<LaunchProperties>('HomeBottomSheetPage')
