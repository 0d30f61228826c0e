import { act, renderHook } from '@testing-library/react-native'
import { Image } from 'react-native'
import { notify } from '@/core/reporting/notify'
import { useImageDimensions } from './useImageDimensions'

jest.mock('@/core/reporting/notify', () => ({ notify: jest.fn() }))

test('holds the size of the newest picture that could be measured', () => {
  const answers: Record<string, Parameters<typeof Image.getSize>[1]> = {}
  const failures: Record<string, (error: unknown) => void> = {}
  jest.spyOn(Image, 'getSize').mockImplementation(((url: string, success: never, failure: never) => {
    answers[url] = success
    failures[url] = failure
  }) as typeof Image.getSize)

  const { result, rerender } = renderHook(useImageDimensions, { initialProps: 'slow.png' })
  rerender('quick.png')
  act(() => answers['quick.png']!(40, 20))
  act(() => answers['slow.png']!(1, 1))
  expect(result.current.imageData).toEqual({ url: 'quick.png', width: 40, height: 20 })

  rerender('broken.png')
  const error = new Error('no such picture')
  act(() => failures['broken.png']!(error))
  expect(result.current.imageData.url).toBe('quick.png')
  expect(notify).toHaveBeenCalledWith(error)
})
