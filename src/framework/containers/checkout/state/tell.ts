import { ToastService, ToastType } from '@/components/toast/ToastService'
import { screenHeight } from '@/core/utils/screen'

export const SORRY = 'Something went wrong'

/** Says over the page what went wrong. */
export const tell = (message = SORRY) =>
  ToastService.showToast(message, {
    type: ToastType.androidToast,
    state: 'error',
    startPosition: screenHeight * 0.2,
  })
