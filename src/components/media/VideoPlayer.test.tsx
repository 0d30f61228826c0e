import { act, render } from '@testing-library/react-native'
import { createRef } from 'react'
import { pretendHost } from '@tests/setup/host'
import type { PlayerHandle } from './usePlayback'
import { VideoPlayer } from './VideoPlayer'

const mockListeners: Record<string, () => void> = {}
const mockPlayer = { play: jest.fn(), pause: jest.fn(), seekBy: jest.fn(), currentTime: 4 }

jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }))
jest.mock('expo', () => ({
  useEventListener: (_player: unknown, name: string, listener: () => void) => {
    mockListeners[name] = listener
  },
}))

/** Whether the player was last told to play. */
const isPlaying = () =>
  Math.max(0, ...mockPlayer.play.mock.invocationCallOrder) >
  Math.max(0, ...mockPlayer.pause.mock.invocationCallOrder)

const cover = () => act(() => pretendHost.lifecycle('onDisappear'))
const uncover = () => act(() => pretendHost.lifecycle('onAppear'))

const video = createRef<PlayerHandle>()

beforeEach(() => {
  jest.clearAllMocks()
  render(<VideoPlayer ref={video} url="clip.mp4" autoPlay />)
})

test('a video rests while another screen covers its page, and only what was playing goes on', () => {
  expect(isPlaying()).toBe(true)
  cover()
  expect(isPlaying()).toBe(false)
  uncover()
  expect(isPlaying()).toBe(true)

  act(() => video.current!.pause())
  cover()
  uncover()
  expect(isPlaying()).toBe(false)

  cover()
  act(() => video.current!.resume())
  expect(isPlaying()).toBe(false)
  uncover()
  expect(isPlaying()).toBe(true)
})

test('a video that has ended stays so until it is played again', () => {
  act(() => mockListeners.playToEnd!())
  cover()
  uncover()
  expect(isPlaying()).toBe(false)

  act(() => {
    video.current!.rewind()
    video.current!.resume()
  })
  expect(mockPlayer.seekBy).toHaveBeenCalledWith(-4)
  expect(isPlaying()).toBe(true)
})
