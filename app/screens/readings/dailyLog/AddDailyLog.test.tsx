/*
 * Plays lists of entries on the rendered daily log form and checks three results of pressing
 * "Confirm": the error alerts in the store, the payload of the queued reading and the analytics
 * event. The cases rely on the order of the entries, because a second press on a symptom deselects
 * it and a changed question drops its answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import * as readingEvents from '../../../analytics/readingEvents'
import { ADD_DAILY_LOG_ID } from '../../../navigation/screenIds'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import { renderScreen } from '../../../testing/renderScreen'
import AddDailyLog from './AddDailyLog'

const logSubmission = jest.spyOn(readingEvents, 'logEventBiomarkerSubmission')

/** Presses the last button with each name, types what isn't the name of one, and saves. */
const save = async (...entries: string[]) => {
  const { store } = renderScreen(<AddDailyLog componentId={ADD_DAILY_LOG_ID} />)
  for (const entry of entries) {
    // Labels repeat on the form, and the last match is the lowest one. So "Often" answers the
    // hunger scale instead of the cravings, and "No" answers the question below the symptoms.
    const button = screen.queryAllByRole('button', { name: entry }).at(-1)
    if (button) fireEvent.press(button)
    else fireEvent.changeText(screen.getByLabelText('Share more details with your coach (optional)'), entry)
  }
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' })))
  const [reading] = selectQueuedBiomarkerReadings(store.getState())
  return { errors: store.getState().alerts.errors, sent: reading?.payload }
}

const INFORMATION = 'Would you like more information about your symptom?'
const COACH = 'Would you like to discuss this with your coach?'

// An answer counts only for the question it was given to. In the fourth case, "Nausea" turns the
// question about the headache into the one about the coach, which clears the "Yes". In the last
// case, no symptom is selected for a moment, and that clears it too.
test.each([
  [['Headache'], INFORMATION],
  [['Dizziness'], COACH],
  [['Headache', 'Fatigue'], COACH],
  [['Headache', 'Yes', 'Nausea'], COACH],
  [['Headache', 'Yes', 'Nausea', 'Yes', 'Nausea'], INFORMATION],
  [['Headache', 'Yes', 'Headache', 'Headache'], INFORMATION],
])('%j leaves a question to answer: %s', async (entries, question) => {
  const { errors, sent } = await save(...entries)
  expect(errors).toEqual([`Please select an answer for "${question}"`])
  expect(sent).toBeUndefined()
  for (const text of [INFORMATION, COACH]) expect(!!screen.queryByText(text)).toBe(text === question)
})

const answers = (troubleshooting: boolean, coach: boolean) => ({
  wouldLikeTroubleshooting: troubleshooting,
  wouldLikeCoachFollowup: coach,
})
const LONGEST = 'x'.repeat(3000)

// In the third case, the last "Headache" leaves only the dizziness. The question stays the
// coach's, so its "Yes" is kept.
test.each([
  [['Bad'], { symptoms: { mood: '1' }, ...answers(false, false) }, {}],
  [
    ['Great', 'Often', 'Very Low', 'Headache', 'Yes'],
    { symptoms: { headache: '1', mood: '4', hunger: '3', energy: '1' }, ...answers(true, false) },
    { symptoms: ['headache'], would_like_troubleshooting: true },
  ],
  [
    ['Nausea', 'Yes', 'Headache', 'Nausea', 'Dizziness', 'Yes', 'Headache'],
    { symptoms: { dizziness: '1' }, ...answers(false, true) },
    { symptoms: ['dizziness'], would_like_coach_followup: true },
  ],
  [
    ['Vomiting', 'Yes', 'Since noon', 'No'],
    { symptoms: { vomiting: '1' }, other_symptoms: 'Since noon', ...answers(false, false) },
    { symptoms: ['vomiting'], would_like_coach_followup: false },
  ],
  [
    ['Vomiting', 'Yes', LONGEST, 'Vomiting'],
    { symptoms: {}, other_symptoms: LONGEST, ...answers(false, false) },
    {},
  ],
])('a log is sent: %#', async (entries, log, properties) => {
  const { errors, sent } = await save(...entries)
  expect(errors).toEqual([])
  // `toEqual` ignores undefined properties, so the expected logs leave out unanswered scales.
  expect(sent).toEqual({ ...log, date: expect.any(String) })
  const common = { screen_name: ADD_DAILY_LOG_ID, screen_path: ADD_DAILY_LOG_ID, duration: -1 }
  expect(logSubmission).toHaveBeenLastCalledWith('symptom', { ...common, status: 'success', ...properties })
})

test('an empty log and a text that is too long are refused', async () => {
  expect(await save()).toEqual({ errors: ['Please log at least one item.'], sent: undefined })
  // Removes the first form before `save` renders another.
  screen.unmount()
  const tooLong = 'Max characters allowed 3000'
  expect(await save('Fainting / Passing Out', 'Yes', `${LONGEST}x`)).toEqual({
    errors: [tooLong],
    sent: undefined,
  })
  screen.getByText(tooLong)
})
