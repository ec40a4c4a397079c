import { fireEvent, screen } from '@testing-library/react-native'
import { type SingleAction } from '@zelto/experiences/actions/SingleAction'
import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { registerComponents } from '@zelto/platform/navigation'
import { shell } from '@zelto/platform/navigation/shell'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import {
  dismissAddGlucoseModal,
  navigateToCourseDetails,
  navigateToStageDetails,
  navigateToTreatmentJourney,
} from '../../navigation/modals'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import {
  ADD_GLUCOSE_NAME,
  COURSE_DETAILS_MODAL_NAME,
  STAGE_DETAILS_MODAL_NAME,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME,
  TREATMENT_JOURNEY_MODAL_NAME,
} from '../../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { testStore } from '../../testing/testStore'
import { journeyLinks } from './journeyLinks'
import StageDetailsModal from './StageDetailsModal'

const text = (defaultMessage: string) => ({ id: `test${defaultMessage}`, defaultMessage })
const stage: TreatmentJourneyStage = {
  id: '1',
  slug: 'getSetUp',
  title: text('Get set up'),
  description: text(' '),
  series: [],
}
const user = {
  ...initialUserState,
  zeltoId: 'ana',
  currentPlanDefinition: { name: { value: 'reversal' as PlanDefinitionName } },
}

beforeAll(() => {
  for (const name of [
    ADD_GLUCOSE_NAME,
    TREATMENT_JOURNEY_MODAL_NAME,
    STAGE_DETAILS_MODAL_NAME,
    COURSE_DETAILS_MODAL_NAME,
    TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME,
  ])
    registerComponents({ [name]: () => null })
})

test('a link to a tab closes the journey, which would cover it, and one to a modal opens above it', async () => {
  setRootWithPropsAndUpdateNavigationService(selectFullLoggedInRoot(testStore({ user }).getState())!)
  void navigateToTreatmentJourney()
  void navigateToStageDetails({ stage })
  void navigateToCourseDetails()
  const action: SingleAction = { id: 'a', contentId: 'a', title: text('A') }
  journeyLinks.goToLink('/glucose', action)
  await settle()
  expect(shell.get().modals).toHaveLength(4)
  await dismissAddGlucoseModal()
  journeyLinks.goToLink('/history', action)
  await settle()
  expect(shell.get().modals).toEqual([])
})

test('a dislike names the stage, and a form asks for the reason', async () => {
  const answer = jest.fn(() => ({ data: { submitUserFeedback: { ok: true } } }))
  renderScreen(<StageDetailsModal componentId="/stage-details" stage={stage} />, {
    state: { user },
    answers: { 'POST /graphql': answer },
  })
  fireEvent.press(screen.getByRole('button', { name: 'No' }))
  await settle()
  const [[{ body }]] = answer.mock.calls as unknown as [[RequestInit]]
  expect(JSON.parse(body as string).variables).toMatchObject({ source: 'getSetUp', value: 'dislike' })
  expect(shell.get().modals).toMatchObject([
    { id: TREATMENT_JOURNEY_FEEDBACK_MODAL_ID, passProps: { source: 'getSetUp' } },
  ])
})
