/*
 * Checks how progress is marked in the journey, and what the components then show of it. Most
 * tests mark the shared `STAGES` with `markJourneyProgress`, render the result through `show`, and
 * render again with newer progress in the same tree, so that component state carries over. The
 * congratulation depends on time and layout, which the tests supply themselves: they advance fake
 * timers and send the layout events.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { Path } from '@zelto/platform/drawing'
import { designTokens } from '@zelto/tokens/designTokens'
import '@zelto/ui-kit/icons/iconComponents'
import { type ReactElement } from 'react'
import { type ActionListEntry, type SingleAction } from '../actions/SingleAction'
import { markJourneyProgress } from './markJourneyProgress'
import { TJCard } from './TJCard'
import { TJCourse } from './TJCourse'
import { TJOverview } from './TJOverview'
import { TJStage } from './TJStage'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

// `void` drops the returned `jest` object, because a hook may return only a promise or nothing.
beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const text = (defaultMessage: string) => ({ id: `test${defaultMessage}`, defaultMessage })
/**
 * A step has no `backendId`, so it counts as "future" until it is marked. It needs the `ctaLink`,
 * without which `getMilestoneButton` returns no button.
 */
const step = (id: string): SingleAction => ({ id, contentId: id, title: text(id), ctaLink: '/glucose' })
const steps = (course: string) => [step(`${course}1`), step(`${course}2`)]

/** Each letter is a course of two steps. */
const stage = (title: string, courses: string): TreatmentJourneyStage => ({
  id: title,
  slug: title,
  title: text(title),
  description: text(' '),
  series: [...courses].map(id => ({ backendId: id, title: text(id), actions: steps(id) })),
})
/**
 * The courses are A to F and their steps A1 to F2. All tests share these objects, so nothing may
 * change them in place.
 */
const STAGES = [stage('First', 'AB'), stage('Second', 'CD'), stage('Third', 'EF')]

/**
 * An entry of the patient's action list in which the first `completed` steps have an end date:
 * `assigned('C', 1)` has completed C1 but not C2. The ids equal those in `STAGES`, since progress
 * is matched by them.
 */
const assigned = (id: string, completed: number): ActionListEntry => ({
  actionSeries: {
    id,
    backendId: id,
    title: text(id),
    actions: steps(id).map((action, index) => ({
      ...action,
      endDate: index < completed ? new Date() : undefined,
    })),
  },
})

const show = (element: ReactElement) => {
  const inContext = (shown: ReactElement) => (
    <ZeltoContext theme={designTokens.base} locale="en">
      {shown}
    </ZeltoContext>
  )
  const { rerender } = render(inContext(element))
  return (next: ReactElement) => rerender(inContext(next))
}

/** An x for each complete step, a > for the current one. */
const progressOf = (stages: TreatmentJourneyStage[]) =>
  stages
    .flatMap(({ series }) => series)
    .map(({ actions }) =>
      actions.map(({ endDate, backendId }) => (endDate ? 'x' : backendId ? '>' : '.')).join(''),
    )
    .join(' ')

// In the first row C has index 2 among the six courses, so A and B are complete, and in C the
// first open step is the current one. A single action is no series, so with nothing else assigned
// the whole journey is complete. X isn't found, which gives index -1 and marks nothing.
test.each([
  ['a course', [assigned('C', 1)], 'xx xx x> .. .. ..'],
  ['a complete course', [assigned('C', 2)], 'xx xx xx .. .. ..'],
  ['two courses, of which the last one counts', [assigned('C', 1), assigned('A', 0)], 'xx xx x> .. .. ..'],
  ['a single action', [{ singleAction: step('C1') }], 'xx xx xx xx xx xx'],
  ['a course from elsewhere', [assigned('X', 1)], '.. .. .. .. .. ..'],
])('the progress with %s', (_name, entries, expected) => {
  expect(progressOf(markJourneyProgress(STAGES, entries))).toBe(expected)
  // The marks must be made in copies, or they would leak into the tests that follow.
  expect(progressOf(STAGES)).toBe('.. .. .. .. .. ..')
})

describe('the journey', () => {
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

  const overview = (stageList: TreatmentJourneyStage[], isCongratulating: boolean) => (
    <TJOverview
      {...{ stageList, isCongratulating }}
      hasDismissedCallout
      onDismissCallout={() => {}}
      hasDismissedFeedback
      onLike={() => {}}
      onDislike={() => {}}
      onStagePressed={() => {}}
    />
  )
  // The test renderer measures nothing, and the congratulation waits until its stage is laid out.
  // The event goes up from the circle to the nearest `onLayout` listener.
  const layOutRows = () =>
    screen.getAllByRole('progressbar', { includeHiddenElements: true }).forEach((circle, index) => {
      const layout = { x: 0, y: 150 * index, width: 340, height: 80 }
      fireEvent(circle, 'layout', { nativeEvent: { layout } })
    })
  // Three rows have two paths between them. The timeline's paths must come first in the tree, as
  // `slice` drops every `Path` after them.
  const pathColors = () =>
    screen
      .UNSAFE_getAllByType(Path)
      .slice(0, 2)
      .map(({ props }) => props.stroke)
  // Written out instead of imported, so that a change of `DONE_COLOR` or `OPEN_COLOR` is noticed
  // here.
  const [GREEN, GREY] = ['#017455', '#D6D9DD']

  test('announces the next stage and greens the path, also when the progress comes in meanwhile', () => {
    const update = show(overview(markJourneyProgress(STAGES, [assigned('D', 1)]), true))
    // The first stage is complete by its marks. The second has only C complete, but is already
    // shown as finished.
    expect(screen.getAllByText('2 of 2 completed')).toHaveLength(2)
    // No row is laid out yet, so even 2000 ms bring no announcement.
    pass(2000)
    expect(screen.queryByText(/Great job/)).toBeNull()

    layOutRows()
    pass(900)
    expect(screen.queryByText(/Great job/)).toBeNull()
    // The reset comes 900 ms after the layout. It must neither stop nor restart the timers, so the
    // announcement is still due 100 ms later, at 1000 ms.
    update(overview(markJourneyProgress(STAGES, [assigned('D', 1)]), false))
    pass(100)
    expect(screen.getByText('You can now start on your next stage: Third.')).toBeTruthy()
    fireEvent.press(screen.getByText('Continue'))
    expect(screen.queryByText(/Great job/)).toBeNull()

    // The next time it does all of it again.
    update(overview(markJourneyProgress(STAGES, [assigned('D', 1)]), true))
    // The announcement comes at 1000 ms and the green path at 1500 ms, so at 1400 ms only the path
    // after the first stage is green.
    pass(1400)
    expect(screen.getByText(/Great job/)).toBeTruthy()
    expect(pathColors()).toEqual([GREEN, GREY])
    pass(100)
    expect(pathColors()).toEqual([GREEN, GREEN])
  })

  test('announces the next stage also when the progress comes in before the stages are laid out', () => {
    const update = show(overview(markJourneyProgress(STAGES, [assigned('D', 1)]), true))
    // With E assigned, the second stage is complete by its marks and no longer in progress. The
    // congratulation has to remember its index from the first render.
    update(overview(markJourneyProgress(STAGES, [assigned('E', 0)]), false))
    layOutRows()
    pass(1000)
    expect(screen.getByText('You can now start on your next stage: Third.')).toBeTruthy()
  })

  test('is complete after the last stage', () => {
    // Only F2 is open, so the finished stage is the last one and no stage follows it.
    show(overview(markJourneyProgress(STAGES, [assigned('F', 1)]), true))
    layOutRows()
    expect(screen.queryByText(/rockstar/)).toBeNull()
    pass(1000)
    expect(screen.getByText(/rockstar/)).toBeTruthy()
    expect(screen.queryByText(/Great job/)).toBeNull()
  })

  test('is complete as soon as the progress says so', () => {
    const update = show(overview(markJourneyProgress(STAGES, [assigned('F', 1)]), false))
    expect(screen.queryByText(/rockstar/)).toBeNull()
    // An empty action list marks every step as completed, which needs neither layout nor timers.
    update(overview(markJourneyProgress(STAGES, []), false))
    expect(screen.getByText(/rockstar/)).toBeTruthy()
  })
})

const links = { goToLink: jest.fn(), displayActionDetails: jest.fn(), goToTodayPage: jest.fn() }

test('a step leads to Today, and once it is complete to what can be looked at again', () => {
  const [, second] = markJourneyProgress(STAGES, [assigned('C', 1)])
  const [first, ...others] = second!.series[0]!.actions
  // C1 is completed and C2 is current. Only a completed step with `reviewEnabled` has a button to
  // open it again.
  const course = { ...second!.series[0]!, actions: [{ ...first!, reviewEnabled: true }, ...others] }
  show(<TJCourse {...links} course={course} />)
  fireEvent.press(screen.getByText('Re-review'))
  expect(links.goToLink).toHaveBeenCalledWith('/glucose', course.actions[0])
  fireEvent.press(screen.getByText('View on Today screen'))
  expect(links.goToTodayPage).toHaveBeenCalled()
})

test('a course without steps counts as complete and is not shown', () => {
  const empty = { backendId: 'empty', title: text('Empty'), actions: [] }
  const stages = markJourneyProgress(
    [{ ...STAGES[0]!, series: [STAGES[0]!.series[0]!, empty] }],
    [assigned('A', 1)],
  )
  const feedback = { onLike: () => {}, onDislike: () => {}, onCoursePressed: () => {} }
  const update = show(<TJStage {...links} {...feedback} stage={stages[0]!} />)
  expect(screen.getByText('A')).toBeTruthy()
  expect(screen.queryByText('Empty')).toBeNull()
  update(<TJCard stageList={stages} onPress={() => {}} />)
  // A still has an open step, so the one completed course is the empty one: it is hidden, but
  // counted.
  expect(screen.getByLabelText('CURRENT STAGE, First, 1 of 2 completed')).toBeTruthy()
})
