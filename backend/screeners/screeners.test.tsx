import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { submissions } from '@zelto/experiences/questionnaire/submissions'
import { registerComponents, setRoot } from '@zelto/platform/navigation'
import { goBack } from '@zelto/platform/navigation/goBack'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { View } from 'react-native'
import { clearPhone } from '../../app/actions/session/clearPhone'
import { login } from '../../app/actions/session/login'
import { navigateToBehavioralRoviviScreenerModal } from '../../app/navigation/modals'
import { BEHAVIORAL_ROVIVI_SCREENER_NAME, TODAY_SCREEN_NAME } from '../../app/navigation/screenIds'
import { within } from '../../app/registration/within'
import BehavioralRoviviScreenerModal from '../../app/screens/questionnaire/BehavioralRoviviScreenerModal'
import { TestSession } from '../../app/testing/TestSession'
import { connectApp } from '../connectApp'
import { singleActionsOf } from '../journey/assignedActions'
import { findPersonByEmail } from '../people'
import { SAMPLE_PASSWORD } from '../samplePeople'

// React renders at once, as in the app, and not only at the end of an act().
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

/** Sooner, a press counts as the second one of a double press, which opens and answers nothing. */
const untilNextPress = () => new Promise(resolve => setTimeout(resolve, 250))
afterEach(untilNextPress)

const EMAIL = 'reversal@example.com'

const open = async (fhirQuestionnaireId?: string) => {
  const { store, context } = connectApp()
  await store.dispatch(login(EMAIL, SAMPLE_PASSWORD))
  const person = findPersonByEmail(context.people, EMAIL)!
  const find = () => singleActionsOf(person).find(({ type }) => type === 'questionnaire')
  registerComponents({
    [TODAY_SCREEN_NAME]: View,
    [BEHAVIORAL_ROVIVI_SCREENER_NAME]: within(TestSession, BehavioralRoviviScreenerModal),
  })
  // Also closes what the test before has left open.
  await setRoot({ root: { component: { name: TODAY_SCREEN_NAME } } })
  render(<ShellView />)
  const onDismiss = jest.fn()
  const patientActionId = find()!.patientActionId!
  await act(
    async () =>
      void navigateToBehavioralRoviviScreenerModal({ patientActionId, fhirQuestionnaireId, onDismiss }),
  )
  return { find, onDismiss, errors: () => store.getState().alerts.errors }
}

const answer = async (questions: number) => {
  for (let count = 0; count < questions; count++) {
    await untilNextPress()
    await act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Several days' }).at(-1)!))
  }
}
const answerAll = async () => {
  await screen.findByText('How have you been doing?')
  await answer(6)
}

test('the action is complete once its six answers are accepted, and the questionnaire can not be left before', async () => {
  const { find, onDismiss, errors } = await open('daily-reflection')
  await act(async () => void goBack())
  await screen.findByText('How have you been doing?')
  await answer(5)
  expect(find()).toBeDefined()
  await answer(1)
  await screen.findByText('Thanks')
  await waitFor(() => expect(onDismiss).toHaveBeenCalledTimes(1))
  expect(find()).toBeUndefined()
  expect(errors()).toEqual([])
})

test('refused answers leave the action open, and the person hears of it', async () => {
  const { find, onDismiss, errors } = await open('daily-reflection')
  await answerAll()
  jest.mocked(fetch).mockRejectedValue(new TypeError('Network request failed'))
  await waitFor(() =>
    expect(errors()).toEqual([
      'We couldn’t save your answers. Please open the questionnaire again and answer its last question.',
    ]),
  )
  expect(screen.queryByText(/./)).toBeNull()
  expect(find()).toBeDefined()
  expect(onDismiss).not.toHaveBeenCalled()

  // The answers wait for the same person, and for nobody else.
  await clearPhone({ reason: 'end' })
  expect(submissions.size).toBe(1)
  await clearPhone({ reason: 'successor' })
  expect(submissions.size).toBe(0)
})

test.each([undefined, 'another'])('the questionnaire "%s" closes, and its action stays open', async id => {
  const { onDismiss, errors } = await open(id)
  await waitFor(() => expect(errors()).toEqual([expect.stringContaining('We couldn’t open')]))
  // Nothing is left to go back from.
  expect(goBack()).toBe(false)
  expect(onDismiss).not.toHaveBeenCalled()
})
