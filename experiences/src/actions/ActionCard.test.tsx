/*
 * Tests two things about `ActionCard` that show only over time: which steps of a course are logged
 * as viewed, and how the height of a card follows its layout. Fake timers stand in for the waits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { ActionCard } from './ActionCard'
import { CALLOUT_TESTID } from './ActionCardContent'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('each step of a course counts as viewed once, also one that is completed right away', async () => {
  const logViewEvent = jest.fn()
  const context = { analyticsClient: { logClickEvent: jest.fn(), logViewEvent } }
  const course = (completed: number) => (
    <ZeltoContext theme={designTokens.base} locale="en">
      <ActionCard
        context={context}
        actionCardSeries={['first', 'second', 'third'].map((id, index) => ({
          id,
          title: { id, defaultMessage: id },
          isComplete: index < completed,
        }))}
      />
    </ZeltoContext>
  )
  const { rerender } = render(course(0))
  // The first step is completed before any time has passed, so its view must be logged although it
  // is already gone.
  rerender(course(1))
  await act(() => jest.advanceTimersByTimeAsync(20_000))
  const viewed = logViewEvent.mock.calls.map(([, { content_id }]) => content_id)
  // The third step was never on show. Sorting leaves the order of the logging open.
  expect(viewed.sort()).toEqual(['first', 'second'])
})

test('a card keeps its height when its content gets shorter, but not in another width', () => {
  const text = { id: 'a', defaultMessage: 'a' }
  render(
    <ZeltoContext theme={designTokens.base} locale="en">
      <ActionCard actionCardSingle={{ id: 'a', title: text, calloutText: text, isComplete: false }} />
    </ZeltoContext>,
  )
  const minHeightAfter = (width: number, height: number) => {
    // Nothing is laid out in this renderer, so the size is reported by hand.
    fireEvent(screen.getByTestId(CALLOUT_TESTID), 'layout', { nativeEvent: { layout: { width, height } } })
    return /"minHeight":(\d+)/.exec(JSON.stringify(screen.toJSON()))?.[1]
  }
  // At width 300, a height of 80 after 120 keeps 120. Width 600 starts afresh with 80.
  expect([minHeightAfter(300, 120), minHeightAfter(300, 80), minHeightAfter(600, 80)]).toEqual([
    '120',
    '120',
    '80',
  ])
})
