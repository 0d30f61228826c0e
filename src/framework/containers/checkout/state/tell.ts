import { ToastService, ToastType } from '@/components/toast/ToastService'
import { noAnswer } from '@/core/requests/requestResult'
import { screenHeight } from '@/core/utils/screen'

/** Says over the page what went wrong. */
export const tell = (message = noAnswer.message) =>
  ToastService.showToast(message, {
    type: ToastType.androidToast,
    state: 'error',
    startPosition: screenHeight * 0.2,
  })
