import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { startHost } from '@tests/setup/host'
import { pass } from '@tests/setup/time'
import { FullBleedMastHead } from './FullBleedMastHead'
import type { FullBleedMastHeadData } from './mastheadData'
import type { MediaTileHandle } from './useMediaTile'

type Player = { autoPlay: boolean; loop?: boolean; onEnd?: () => void; onFinish?: () => void }

const mockPlayers: Player[] = []
const mockHandle = { pause: jest.fn(), resume: jest.fn(), rewind: jest.fn() }

function mockPlayer(props: Player & { ref: { current: unknown } }) {
  props.ref.current = mockHandle
  mockPlayers.push(props)
  return null
}
jest.mock('@/components/media/VideoPlayer', () => ({ VideoPlayer: mockPlayer }))
jest.mock('@/components/media/Lottie', () => ({ Lottie: mockPlayer }))

const video: FullBleedMastHeadData = { type: 'video', foregroundAssetURL: 'clip.mp4' }
const lottie: FullBleedMastHeadData = {
  type: 'lottie',
  foregroundAssetURL: 'boat.json',
  backgroundImage: 'sea.png',
}

const medium = createRef<MediaTileHandle>()
const onMediaEnd = jest.fn()
const onBannerPress = jest.fn()

const show = (mastHeadData: FullBleedMastHeadData | FullBleedMastHeadData[], props: object = {}) =>
  render(
    <FullBleedMastHead
      ref={medium}
      mastHeadData={mastHeadData}
      category={{ categoryId: 20 }}
      onBannerPress={onBannerPress}
      {...props}
    />,
  )
const end = () => act(() => mockPlayers.at(-1)!.onEnd!())

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  mockPlayers.length = 0
})

test('a video plays as often as it should, rests at its start, and plays once more when asked to', () => {
  show(video, { plays: 2, onMediaEnd })
  end()
  expect(mockHandle.resume).toHaveBeenCalledTimes(1)
  expect(onMediaEnd).not.toHaveBeenCalled()
  end()
  expect(mockHandle.resume).toHaveBeenCalledTimes(1)
  expect(onMediaEnd).toHaveBeenCalledTimes(1)

  act(() => medium.current!.replay())
  end()
  expect(mockHandle.resume).toHaveBeenCalledTimes(2)
  expect(onMediaEnd).toHaveBeenCalledTimes(2)
})

test('a press pauses what plays and plays what rests, and tells which it was', () => {
  show(video)
  fireEvent.press(screen.getByLabelText('Play or pause'))
  fireEvent.press(screen.getByLabelText('Play or pause'))
  expect([mockHandle.pause, mockHandle.resume].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  expect(onBannerPress.mock.calls.map(([press]) => press.preClickState)).toEqual([
    'PLAYING',
    'PAUSED_IN_BETWEEN',
  ])
})

test('on iOS an animation that never tells of its end is over after five seconds, one that does is over once', async () => {
  startHost('ios')
  show(lottie, { onMediaEnd })
  await pass(5000)
  expect(onMediaEnd).toHaveBeenCalledTimes(1)

  screen.unmount()
  show(lottie, { onMediaEnd })
  act(() => mockPlayers.at(-1)!.onFinish!())
  await pass(5000)
  expect(onMediaEnd).toHaveBeenCalledTimes(2)

  screen.unmount()
  show(lottie, { onMediaEnd })
  act(() => medium.current!.stop())
  await pass(4000)
  act(() => medium.current!.replay())
  await pass(1000)
  expect(onMediaEnd).toHaveBeenCalledTimes(2)
})

test('of several media, animations play on and on, only the first video plays, and what has no address is left out', async () => {
  const onBannerViewed = jest.fn()
  show([{ type: 'video' }, video, lottie, { ...video, id: 3 }], { onBannerViewed })
  await pass(300)
  expect(mockPlayers.slice(0, 3).map(({ autoPlay, loop }) => [autoPlay, loop])).toEqual([
    [true, undefined],
    [true, true],
    [false, undefined],
  ])
  expect(onBannerViewed.mock.calls).toEqual([[video]])
})

test('there is no masthead without a medium that can be shown', () => {
  expect(show({ type: 'video' }).toJSON()).toBeNull()
})
