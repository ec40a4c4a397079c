/*
 * Renders the modal shown after a sync, over a store filled by hand, and checks where its buttons
 * lead and which text it begins with. Each test calls `show`, which prepares the flag, the store
 * and the back end's answer, renders, and waits until the loads have settled. The tests then press
 * buttons or emit an event, and look at the two spies or at the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { emit } from '@zelto/platform/navigation/events'
import * as shell from '@zelto/platform/navigation/shell'
import { type InsightAction } from '@zelto/wire/insights'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { NavigationRouter } from '../../navigation/router'
import { HISTORY_SCREEN_ID, ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { testStore } from '../../testing/testStore'
import ZeltoMeterSyncSuccessModal from './ZeltoMeterSyncSuccessModal'

jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: () => 0 }))
// Only `isIOS` is replaced. On iOS `syncAgain` waits 1000 ms before it opens the next modal, and
// the test of the double press would find no call yet.
jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual('@zelto/platform/name'),
  isIOS: () => false,
}))
/**
 * Navigation is only recorded, so the modal stays rendered after a press. `showModal` below is
 * recorded too, but still runs.
 */
const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockReturnValue()
const showModal = jest.spyOn(shell, 'showModal')
// Forgets the recorded calls and keeps the mocked return values, so the spies can be set up once
// for all tests.
beforeEach(() => jest.clearAllMocks())

const reading = { id: 7, reading_type: 'glucose', value: 98, occurred_on: 0 } as const
const insight = { title: 'Sync every day', details: 'It helps your care team.' } as InsightAction

const show = async (
  values: number[],
  insights: InsightAction[] = [],
  safetyFeedback: SafetyFeedbackItem[] = [],
) => {
  // Every flag gets this answer. Without an insight it is false, and `useSyncInsight` then returns
  // before it sends its query.
  jest.spyOn(ZeltoLaunchDarklyClient, 'getBooleanFlag').mockResolvedValue(insights.length > 0)
  // Each value becomes a glucose reading with the same id and time, so `[98]` gives one record and
  // `[]` gives none.
  const records = values.map(value => ({ ...reading, value }))
  const { zeltoMeter, activity } = testStore().getState()
  const { store } = renderScreen(<ZeltoMeterSyncSuccessModal componentId="/success" />, {
    state: {
      user: { ...initialUserState, zeltoId: 'ana' },
      zeltoMeter: { ...zeltoMeter, records, safetyFeedback },
      activity: { ...activity, shouldUpdate: false },
    },
    answers: { 'POST /graphql': { data: { actions: { insightsActions: insights } } } },
  })
  await settle()
  return store
}

test('with readings, the history of each day is next', async () => {
  await show([98])
  fireEvent.press(screen.getByText('View Daily History'))
  expect(navigate).toHaveBeenCalledWith(expect.objectContaining({ id: HISTORY_SCREEN_ID }))
})

test('without readings, a double press syncs once more', async () => {
  await show([])
  const button = screen.getByText('Sync Again')
  fireEvent.press(button)
  fireEvent.press(button)
  // Comparing the whole list of calls also proves that the second press opened nothing: another
  // call would make the list longer.
  expect(showModal.mock.calls).toEqual([
    [{ component: expect.objectContaining({ id: ZELTO_METER_CONNECTING_MODAL_ID }) }],
  ])
})

// The outer brackets hold the rows and the next ones the arguments of a row, so `values` is `[98]`
// in the first run and `[]` in the second.
test.each([[[98]], [[]]])('an insight follows the readings %j, and leads to the history', async values => {
  await show(values, [insight])
  fireEvent.press(screen.getByText('Next'))
  await settle()
  expect(screen.getByText('Sync every day')).toBeTruthy()
  fireEvent.press(screen.getByText('View Daily History'))
  expect(navigate).toHaveBeenCalledWith(expect.objectContaining({ id: HISTORY_SCREEN_ID }))
})

test.each([
  [48, 'dmoc_low_glucose', 'What to do for low glucose readings'],
  [401, 'high_glucose_emergency', 'When this happens...'],
  [1.5, 'high_ketones', 'When this happens...'],
  [400, 'high_glucose_danger', 'Click next for additional guidance.'],
])('%d from the meter, with the guidance "%s", begins with "%s"', async (value, key, text) => {
  // The key of the guidance is given here and not worked out from the value. The record stays a
  // glucose reading in each row, even for 1.5 with `high_ketones`.
  await show([value], [], [{ key, value, occurred_on: new Date().toISOString() }])
  expect(screen.getByText(text)).toBeTruthy()
})

test('history loads again once the modal is closed, since readings may have been corrected', async () => {
  const store = await show([98])
  const isOutdated = () => store.getState().activity.shouldUpdate
  // `show` has set this to false. Checking it first proves that the event makes the change, and
  // not the rendering.
  expect(isOutdated()).toBe(false)
  act(() => emit('modalDismissed', { componentId: '', key: 'tested' }))
  expect(isOutdated()).toBe(true)
})
