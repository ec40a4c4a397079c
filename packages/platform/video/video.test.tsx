/*
 * Checks when `Video` on a phone starts to play, enters or leaves the full screen and reports that
 * it was closed, with `expo-video` replaced by a fake. A test renders with `show`, sends player
 * statuses through `become`, lets timers run with `wait`, and calls the full-screen callbacks that
 * the fake view has stored in `mockView`. The fake player is shared by the tests, so its recorded
 * calls are cleared before each one.
 */
import { act, render, screen } from '@testing-library/react-native'
import type { VideoPlayer, VideoPlayerStatus, VideoViewProps } from 'expo-video'
import { Text } from 'react-native'
import { Video } from '.'
import { controlAppState } from '../appState/testing'
import * as languages from '../languages'
import * as name from '../name'

/**
 * The `mock` prefix lets the hoisted `jest.mock` factory refer to this variable. `subtitleTrack`
 * is a plain field, so `clearAllMocks` doesn't reset it.
 */
const mockPlayer = {
  status: 'loading',
  play: jest.fn(),
  addListener: jest.fn(),
  subtitleTrack: null as { language: string } | null,
}
const mockFullScreen = { enterFullscreen: jest.fn(), exitFullscreen: jest.fn() }
let mockView: VideoViewProps
jest.mock('expo-video', () => {
  const { useImperativeHandle, useState } = jest.requireActual('react')
  return {
    useVideoPlayer: (_source: unknown, setup: (player: VideoPlayer) => void) => {
      // The initializer of `useState` runs the setup on the first render only, so a rerender
      // doesn't add its listeners again.
      useState(() => setup(mockPlayer as never))
      return mockPlayer
    },
    VideoView: ({ ref, ...props }: VideoViewProps & { ref: unknown }) => {
      mockView = props
      useImperativeHandle(ref, () => mockFullScreen)
      return null
    },
  }
})

const onClose = jest.fn()
/**
 * Calls the listener that was added last, which has to be the one for status changes. The one for
 * `sourceLoad` is added before it.
 */
const become = (status: VideoPlayerStatus) => act(() => mockPlayer.addListener.mock.lastCall![1]({ status }))

const show = (platform: 'ios' | 'android') => {
  jest.replaceProperty(name, 'platformName', platform)
  return render(
    <Video
      name="Video"
      source={{ uri: 'https://a.example/v.mp4' }}
      onClose={onClose}
      loading={<Text>Loading</Text>}
      error={<Text>Failed</Text>}
    />,
  )
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  mockPlayer.addListener.mockReturnValue({ remove: () => {} })
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

// For es-US, "es-MX" wins over the earlier "en", although the region differs. Without Spanish
// captions the first track, "fr", is taken. The last case inherits that track from the one before,
// so the handler has to clear it.
test.each([
  [['en', 'es-MX'], 'es-MX'],
  [['fr', 'de'], 'fr'],
  [[], undefined],
])('of the captions %j, a phone in Spanish shows %s', (available, shown) => {
  jest.spyOn(languages, 'readLanguages').mockReturnValue(['es-US'])
  show('ios')
  const [event, onLoad] = mockPlayer.addListener.mock.calls[0]!
  expect(event).toBe('sourceLoad')
  onLoad({ availableSubtitleTracks: available.map(language => ({ language })) })
  expect(mockPlayer.subtitleTrack?.language).toBe(shown)
})

const wait = () => act(() => void jest.advanceTimersByTime(300))

test('an iPhone plays it in its own player, and closing that closes the video', () => {
  show('ios')
  wait()
  expect(mockFullScreen.enterFullscreen).not.toHaveBeenCalled()
  screen.getByText('Loading')
  become('readyToPlay')
  wait()
  expect(mockFullScreen.enterFullscreen).toHaveBeenCalledTimes(1)
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
  act(() => mockView.onFullscreenEnter!())
  // In the middle of the video.
  become('loading')
  expect(screen.queryByText('Loading')).toBeNull()
  act(() => mockView.onFullscreenExit!())
  expect(onClose).toHaveBeenCalledTimes(1)
})

// The video is ready but the timers haven't run yet, so unmounting has to cancel the pending full
// screen.
test('a video that is closed at once opens no player', () => {
  const { unmount } = show('ios')
  become('readyToPlay')
  unmount()
  wait()
  expect(mockFullScreen.enterFullscreen).not.toHaveBeenCalled()
})

test('an error is told in place of the video, also out of the full-screen player', () => {
  show('ios')
  become('readyToPlay')
  wait()
  act(() => mockView.onFullscreenEnter!())
  become('error')
  expect(mockFullScreen.exitFullscreen).toHaveBeenCalledTimes(1)
  // The app itself has left the full screen here, so this event mustn't count as the person
  // closing the video.
  act(() => mockView.onFullscreenExit!())
  screen.getByText('Failed')
  expect(onClose).not.toHaveBeenCalled()
})

test('on Android it plays where it is, and leaving the full screen leads back there', () => {
  show('android')
  become('readyToPlay')
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
  wait()
  expect(mockFullScreen.enterFullscreen).not.toHaveBeenCalled()
  act(() => mockView.onFullscreenEnter!())
  act(() => mockView.onFullscreenExit!())
  expect(onClose).not.toHaveBeenCalled()
})

test('on Android nothing begins to sound in a locked phone, nor once the video has been closed', () => {
  const becomeApp = controlAppState()
  for (const isClosed of [false, true]) {
    const { unmount } = show('android')
    becomeApp('background')
    become('readyToPlay')
    expect(mockPlayer.play).not.toHaveBeenCalled()
    if (isClosed) unmount()
    becomeApp('active')
    expect(mockPlayer.play).toHaveBeenCalledTimes(isClosed ? 0 : 1)
    // `beforeEach` doesn't run between the two rounds, so the call from the first would fail the
    // check in the second.
    mockPlayer.play.mockClear()
  }
})
