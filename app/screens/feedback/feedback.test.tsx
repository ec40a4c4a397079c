/*
 * Tests both feedback modals through the form that they share, from the choice of a reason to the
 * variables of the GraphQL request. `open` renders a modal and returns a function that fills it in
 * and saves; calling that function again continues with the same open form, which is how a second
 * try after a failure is played. Successive answers of the back end come from an array that each
 * request shortens by one.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { type InsightAction } from '@zelto/wire/insights'
import { type ReactElement } from 'react'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import InsightFeedbackModal from './InsightFeedbackModal'
import TreatmentJourneyFeedbackModal from './TreatmentJourneyFeedbackModal'

const reports = jest.fn()
// The sink stays in place for all tests here, so a test that counts reports has to clear the mock
// first.
setReportSink(reports)

/** Gives a function that chooses reasons, types what isn't one, saves, and tells what was sent and which alerts there are. */
const open = (modal: ReactElement, answer?: () => object, preferredLanguage = 'en') => {
  const { store, requests } = renderScreen(modal, {
    state: { user: { ...initialUserState, zeltoId: 'ana', preferredLanguage } },
    answers: { 'POST /graphql': answer },
  })
  return async (...entries: string[]) => {
    // Limits `sent` to the requests of this one save. The alerts aren't cleared, so `errors` also
    // has those of earlier saves.
    requests.mockClear()
    for (const entry of entries) {
      // An entry that matches a button is pressed, and anything else is typed. The text field
      // exists only while "Other" is selected, so "Other" has to come before the text.
      const reason = screen.queryByRole('button', { name: entry })
      if (reason) fireEvent.press(reason)
      else fireEvent.changeText(screen.getByLabelText('Please share your reasoning'), entry)
    }
    fireEvent.press(screen.getByRole('button', { name: /^(Save|Guardar)$/ }))
    await settle()
    const sent = requests.mock.calls.map(([, init]) => JSON.parse(init!.body as string).variables)
    return { sent, errors: store.getState().alerts.errors }
  }
}

const journeyFeedback = (source?: string) => (
  <TreatmentJourneyFeedbackModal componentId="/treatment_journey_feedback" source={source} />
)
/**
 * Exactly the limit, which is still accepted. One more character makes 201 and is refused.
 */
const LONGEST = 'x'.repeat(200)
const EXPERIENCE = 'It does not reflect my experience'

test('what is incomplete or too long is not sent', async () => {
  const save = open(journeyFeedback())
  const errors: string[] = []
  // Each refusal adds one alert to those before it, so the expected list grows too. Entries also
  // carry over: the third call only types, because "Other" is still selected from the second.
  const refuses = async (error: string, ...entries: string[]) => {
    errors.push(error)
    expect(await save(...entries)).toEqual({ sent: [], errors })
  }
  await refuses('Please select an answer for "Tell us why it wasn\'t helpful"')
  await refuses('Please provide a response for "Other"', 'Other')
  await refuses('Exceeded maximum characters allowed: 200', `${LONGEST}x`)
})

// The first row has no stage, so the id of the screen is sent as the source. The second types
// under "Other" and then selects another reason: the text is still sent as `comments`.
test.each([
  [undefined, ['Other', LONGEST], { source: '/treatment_journey_feedback', reason: 'Other' }],
  ['getSetUp', ['Other', LONGEST, EXPERIENCE], { source: 'getSetUp', reason: EXPERIENCE }],
])('feedback about the stage %s is sent, again after a failure', async (source, entries, expected) => {
  const answers = [new Error('offline'), { data: { submitUserFeedback: { ok: true } } }]
  const save = open(journeyFeedback(source), () => answers.shift()!)
  const sent = [{ zeltoId: 'ana', value: 'dislike', comments: LONGEST, ...expected }]
  const errors = ['Sorry, an unexpected error occurred. Please try again later.']
  expect(await save(...entries)).toEqual({ sent, errors })
  // Saving without new entries sends the same answer, which shows that the failure left the draft
  // alone. The success then deletes it, so the third save finds no reason selected and sends
  // nothing.
  expect((await save()).sent).toEqual(sent)
  expect((await save()).sent).toEqual([])
})

test('feedback about an insight is sent in English, again after each failure', async () => {
  // `markAction: null` counts as a success: the save after it finds an empty form and sends
  // nothing.
  const answers = [new Error('offline'), { data: { markAction: null } }]
  const save = open(
    <InsightFeedbackModal
      componentId="/insight_feedback"
      insightAction={{ patientActionId: 'first' } as InsightAction}
      insightViewedLocation="insights"
    />,
    () => answers.shift()!,
    'es',
  )
  const sent = [
    {
      zeltoId: 'ana',
      patientActionId: 'first',
      entityValue: "dislike: I'm not interested in this topic",
      entityType: 'insights',
      completedOnUtc: expect.any(String),
    },
  ]
  const errors = ['Lo sentimos, ocurrió un error inesperado. Inténtelo de nuevo más tarde.']
  reports.mockClear()
  // The reason is chosen by its Spanish label, but its English text is sent. The offline error is
  // reported once.
  expect(await save('No me interesa este tema')).toEqual({ sent, errors })
  expect(reports).toHaveBeenCalledTimes(1)
  // The one error is still that of the first attempt, as this save adds none.
  expect(await save()).toEqual({ sent, errors })
  expect((await save()).sent).toEqual([])
})
