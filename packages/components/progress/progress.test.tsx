/*
 * Renders the progress components under fake timers and moves the clock by hand, to check what
 * they show and when they call back. The mocks turn off the native driver, let a test set the
 * length of animations, and keep confetti pieces still. `inContext` supplies theme and locale, and
 * `pass` advances the time. The paths of falling pieces are checked as plain numbers, without
 * rendering.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { animationDuration } from '@zelto/platform/animationDuration'
import { device } from '@zelto/platform/device'
import { Circle } from '@zelto/platform/drawing'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactElement } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { AnimatedHeight } from './AnimatedHeight'
import { ConfettiOverlay } from './ConfettiOverlay'
import { ConfettiPiece } from './ConfettiPiece'
import { fallingPlaces } from './fallingPlaces'
import { ProgressBar } from './ProgressBar'
import { ProgressCircle } from './ProgressCircle'
import { Toast, type ToastProps } from './Toast'

// A phone runs these animations itself. Here they have to follow the clock of the tests.
jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual('@zelto/platform/name'),
  hasNativeDriver: false,
}))
jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: jest.fn(ms => ms) }))
jest.mock('@zelto/platform/repeatedMovement', () => ({ useRepeatedMovement: () => ({}) }))

const inContext = (element: ReactElement) => (
  <ZeltoContext theme={designTokens.base} locale="en">
    {element}
  </ZeltoContext>
)
/**
 * State that a timer changes is rendered when `act` ends, not during the advance. So an animation
 * that starts after such a change needs a further `pass` to run.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test.each([
  [3, 4, '75%', 'rgba(35, 175, 255, 1)'],
  [4, 4, '100%', 'rgba(0, 172, 71, 1)'],
  [1, 1, '100%', 'rgba(0, 172, 71, 1)'],
])('a bar with %d of %d is filled to %s', (current, total, width, backgroundColor) => {
  render(inContext(<ProgressBar {...{ current, total }} testID="bar" />))
  pass(500)
  const fill = within(screen.getByTestId('bar')).UNSAFE_getAllByType(View).at(-1)!
  expect(StyleSheet.flatten(fill.props.style)).toMatchObject({ width, backgroundColor })
})

test('a ring is filled at once for people who have reduced motion', () => {
  jest.mocked(animationDuration).mockReturnValueOnce(0)
  render(inContext(<ProgressCircle radius={12} borderWidth={4} percent={100} />))
  expect(screen.UNSAFE_getByType(Circle).props.strokeDashoffset).toBe(0)
})

test('a height that was left before it had grown is not reported', () => {
  const onComplete = jest.fn()
  const { unmount } = render(inContext(<AnimatedHeight completionCallback={onComplete} />))
  pass(350)
  unmount()
  pass(1000)
  expect(onComplete).not.toHaveBeenCalled()
  render(inContext(<AnimatedHeight completionCallback={onComplete} />))
  // The callback does come within 500 ms here, so the silence above is due to leaving at 350 ms.
  pass(500)
  expect(onComplete).toHaveBeenCalledTimes(1)
})

test('only confetti that was shown to its end is reported', () => {
  const onComplete = jest.fn()
  const confetti = (isVisible: boolean) =>
    inContext(<ConfettiOverlay performant isVisible={isVisible} onAnimationComplete={onComplete} />)
  const { rerender } = render(confetti(true))
  pass(3000)
  rerender(confetti(false))
  rerender(confetti(true))
  // The two runs add up to 6000 ms, but hiding the overlay makes the count start again. With the
  // 1100 ms below, the second run reaches 4100 ms and ends.
  pass(3000)
  expect(onComplete).not.toHaveBeenCalled()
  pass(1100)
  expect(onComplete.mock.calls).toEqual([[expect.objectContaining({ finished: true })]])
})

// The counts fit 100 pieces per GiB: 0.505 gives 50.5, rounded to 51. 4 GiB gives 200 instead of
// 400, unknown memory counts like 1 GiB, and `performant` halves the number.
test.each([
  [1.5, false, 150],
  [1.5, true, 75],
  [4, false, 200],
  [0.505, false, 51],
  [null, false, 100],
])('with %d GiB (performant: %s) there are %d pieces', (memory, performant, count) => {
  // `null` has to stay `null`, since multiplying it would give 0 bytes instead of an unknown size.
  jest.replaceProperty(device, 'totalMemory', memory && memory * 1024 ** 3)
  render(inContext(<ConfettiOverlay isVisible performant={performant} />))
  expect(screen.UNSAFE_getAllByType(ConfettiPiece)).toHaveLength(count)
  jest.restoreAllMocks()
})

test.each([0, 0.3, 0.5, 0.9])(
  'a piece that begins at %d falls evenly, once from the bottom to the top',
  start => {
    // The height of 550 plus the margin of 50 makes a distance of 600 per round. A start of 0.3
    // gives y = 165, 465, 600, 0, 165 at 0, 0.5, 0.725, 0.725, 1.
    const places = fallingPlaces({ start, sway: 0.2, angles: [0, 90] }, 300, 550)
    const speeds = places.slice(1).map(({ at, y }, index) => {
      const { at: lastAt, y: lastY } = places[index]!
      // The jump to the top takes no time, so its bare distance of -600 is used instead of a
      // division by zero. Rounding removes floating-point errors from the other speeds.
      return at === lastAt ? y - lastY : Math.round((y - lastY) / (at - lastAt))
    })
    expect(speeds.filter(speed => speed < 0)).toEqual([-600])
    // A start of 0 puts the last two places on the same spot. That step has speed 0 and is in
    // neither filter.
    expect(new Set(speeds.filter(speed => speed > 0))).toEqual(new Set([600]))
    expect(places.at(-1)).toMatchObject({ at: 1, x: 0, y: places[0]!.y, angle: 0 })
  },
)

describe('a toast', () => {
  const handleClose = jest.fn()
  const toast = (props: Partial<ToastProps>) =>
    inContext(
      <Toast isOpen height={50} slideEndPosition={10} handleClose={handleClose} {...props}>
        <Text>Saved</Text>
      </Toast>,
    )
  beforeEach(() => handleClose.mockClear())

  test('slides out when its time is over or it is closed, and says so once', () => {
    const { rerender } = render(toast({ timeoutDuration: 2000 }))
    pass(1900)
    // Pressed at 1900 ms, the toast needs 1000 ms to slide out, until about 2900. So there is no
    // call at 2800 and one by 3000, although its own time ends at 2000.
    fireEvent.press(screen.getByRole('button', { name: 'Close' }))
    pass(900)
    // The end of its time and other texts change nothing about that.
    rerender(toast({ timeoutDuration: 2000, notificationType: 'info' }))
    expect(handleClose).not.toHaveBeenCalled()
    pass(200)
    pass(5000)
    expect(handleClose.mock.calls).toEqual([[expect.objectContaining({ finished: true })]])
  })

  test('that was closed by its owner is gone, and its time begins anew when it opens again', () => {
    const { rerender } = render(toast({ timeoutDuration: 2000 }))
    pass(1500)
    rerender(toast({ isOpen: false, timeoutDuration: 2000 }))
    expect(screen.queryByText('Saved')).toBeNull()
    rerender(toast({ timeoutDuration: 2000 }))
    // Had the 1500 ms from before counted, the toast would be gone long before the check at 2900
    // ms. The slide out only starts once this `pass` has rendered the closing state.
    pass(2000)
    pass(900)
    expect(handleClose).not.toHaveBeenCalled()
    pass(200)
    expect(handleClose).toHaveBeenCalledTimes(1)
  })

  test('goes without sliding with reduced motion', () => {
    // Sliding in and sliding out each ask for a duration, so a value for one call wouldn't be
    // enough. With 0, the press alone has to lead to `handleClose`, without any `pass`.
    jest.mocked(animationDuration).mockReturnValue(0)
    render(toast({ animationDuration: 500 }))
    fireEvent.press(screen.getByRole('button', { name: 'Close' }))
    expect(handleClose).toHaveBeenCalledTimes(1)
  })
})
