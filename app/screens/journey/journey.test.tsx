/*
 * Tests how the modals of the treatment journey open, close and stack, when a finished stage is
 * congratulated, and what feedback sends. Most checks read the list of open modals from
 * `shellState` instead of the screen, since the modals' components are registered as empty ones.
 * That list is shared by the tests, so the journey is closed after each of them. Where delays
 * matter, fake timers are moved on by hand; elsewhere `settle` waits for the navigation.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { type SingleAction } from '@zelto/experiences/actions/SingleAction'
import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { registerComponents } from '@zelto/platform/navigation'
import { shellState } from '@zelto/platform/navigation/shellState'
import { noop } from '@zelto/utils/noop'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { ifFinalActionInStageCongratulate } from '../../actions/treatmentJourney'
import {
  dismissAddGlucoseModal,
  dismissAllTJModals,
  dismissBasicModal,
  navigateToBasicModal,
  navigateToCourseDetails,
  navigateToStageDetails,
  navigateToTreatmentJourney,
} from '../../navigation/modals'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import {
  ADD_GLUCOSE_NAME,
  BASIC_MODAL_NAME,
  COURSE_DETAILS_MODAL_NAME,
  STAGE_DETAILS_MODAL_NAME,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME,
  TREATMENT_JOURNEY_MODAL_NAME,
} from '../../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { setTreatmentJourney } from '../../store/creators/treatmentJourney'
import { selectIsCongratulating } from '../../store/slices/treatmentJourney'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { testStore } from '../../testing/testStore'
import { SanityActions } from '../today/actionCards/SanityActions'
import { journeyLinks } from './journeyLinks'
import StageDetailsModal from './StageDetailsModal'

/**
 * The id is derived from the text, so different texts get different ids: `text('A')` has the id
 * `testA`.
 */
const text = (defaultMessage: string) => ({ id: `test${defaultMessage}`, defaultMessage })
/**
 * It has no courses. Tests that need some spread it and put their own `series` in, which keeps the
 * id '1' and the slug.
 */
const stage: TreatmentJourneyStage = {
  id: '1',
  slug: 'getSetUp',
  title: text('Get set up'),
  description: text(' '),
  series: [],
}
/**
 * The plan is needed for `selectFullLoggedInRoot`, which gives null without one; the first test
 * relies on a result with its `!`.
 */
const user = {
  ...initialUserState,
  zeltoId: 'ana',
  currentPlanDefinition: { name: { value: 'reversal' as PlanDefinitionName } },
}

// The navigation gets a component for each modal that may open here. They render nothing, because
// just their presence in the list counts.
beforeAll(() => {
  for (const name of [
    ADD_GLUCOSE_NAME,
    BASIC_MODAL_NAME,
    TREATMENT_JOURNEY_MODAL_NAME,
    STAGE_DETAILS_MODAL_NAME,
    COURSE_DETAILS_MODAL_NAME,
    TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME,
  ])
    registerComponents({ [name]: () => null })
})

afterEach(async () => {
  // Real timers come back first, so that the dismissal awaited next can't hang on a fake timer
  // that nobody moves on.
  jest.useRealTimers()
  // Some tests end with no journey open. The rejection is swallowed so that this doesn't fail
  // them.
  await dismissAllTJModals().catch(() => {})
})

test('a link to a tab closes the journey, which would cover it, and one to a modal opens above it', async () => {
  setRootWithPropsAndUpdateNavigationService(selectFullLoggedInRoot(testStore({ user }).getState())!)
  void navigateToTreatmentJourney()
  void navigateToStageDetails({ stage })
  void navigateToCourseDetails()
  const action: SingleAction = { id: 'a', contentId: 'a', title: text('A') }
  journeyLinks.goToLink('/glucose', action)
  await settle()
  // The overview, the stage and the course make three, and '/glucose' adds the fourth on top of
  // them.
  expect(shellState.get().modals).toHaveLength(4)
  await dismissAddGlucoseModal()
  // With the glucose modal gone, three modals of the journey are left. This link leads to a tab,
  // so all three have to go.
  journeyLinks.goToLink('/history', action)
  // By then the next test may open the journey: it would count as a second press.
  await settle(300)
  expect(shellState.get().modals).toEqual([])
})

/** The action cards of Today, with a single step. */
const showActions = (isTreatmentJourneyUIEnabled: boolean) => {
  // The one step that the mocked back end returns. Its `actionContentId` is 'read', which the
  // journey's action in the next test repeats as its `contentId`.
  const step = { patientActionId: 'a', actionContentId: 'read', type: 'checkmark', title: 'Read' }
  return renderScreen(
    <SanityActions
      page={{ flags: { isTreatmentJourneyUIEnabled }, refreshHabits: noop, scrollToHabits: noop }}
      allLoaded
      lastRefreshedAt={0}
      doneLoading={noop}
    />,
    {
      state: { user },
      answers: {
        'POST /graphql': ({ body }: RequestInit) => ({
          data: String(body).includes('markAction')
            ? { markAction: { hasNewHabitualAction: false, patientActionId: null } }
            : { seriesList: [], actions: { oneTimeActions: [step] } },
        }),
      },
    },
  )
}

// Runs twice with the same finished step: with the journey off no modal may open, with it on
// exactly one.
test.each([false, true])('the last step of a stage opens the journey, if that is on: %s', async isOn => {
  jest.useFakeTimers()
  // The async variant lets promises settle between the timers, and `act` applies the renders that
  // follow from them. Without it, answers to requests wouldn't reach the cards.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  const { store } = showActions(isOn)
  // The ids differ, 'reada' here and 'a' on the card; 'read' is the value that both have in
  // common.
  const last = { id: 'reada', contentId: 'read', title: text('Read') }
  const series = [{ backendId: 'course', title: text('Course'), actions: [last] }]
  act(() => void store.dispatch(setTreatmentJourney([{ ...stage, series }])))
  await pass(1000)
  fireEvent.press(screen.getByRole('button', { name: 'Done' }))
  await pass(3000)
  expect(shellState.get().modals).toHaveLength(isOn ? 1 : 0)
})

test('a lesson stays open when the list closes the details of an action that was just sent', async () => {
  jest.useFakeTimers()
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  showActions(false)
  await pass(1000)
  const modals = () => shellState.get().modals
  fireEvent.press(screen.getByText('Read'))
  await pass(500)
  expect(modals()).toHaveLength(1)
  const [modal] = modals()
  // A modal is either a stack, whose first child is the screen, or the screen itself. The props
  // are on the screen.
  const details = modal!.kind === 'stack' ? modal!.children[0]! : modal!
  // What the modal calls when it closes.
  ;(details.passProps.onCloseModal as () => void)()
  await act(async () => void dismissBasicModal())
  // The step is sent before the lesson opens, so whatever the list does once the answer is there
  // happens with the lesson on top.
  fireEvent.press(screen.getByRole('button', { name: 'Done' }))
  void navigateToBasicModal({ children: 'A lesson' })
  // Long enough for a late dismissal to take place. The details are closed already, so the one
  // modal that remains is the lesson.
  await pass(4000)
  expect(modals()).toHaveLength(1)
})

test('nobody is congratulated on a half done stage when they finish another one', () => {
  const store = testStore({ user })
  // An `endDate` marks the action as done; without one it is still open.
  const course = (id: string, endDate?: Date) => ({
    backendId: id,
    title: text(id),
    actions: [{ id, contentId: id, title: text(id), endDate }],
  })
  // In this stage 'b' is done and 'c' is open, so finishing 'c' completes it.
  const halfDone = { ...stage, id: '2', series: [course('b', new Date()), course('c')] }
  store.dispatch(setTreatmentJourney([{ ...stage, series: [course('a', new Date())] }, halfDone]))
  const finish = (id: string) => {
    store.dispatch(ifFinalActionInStageCongratulate(id))
    return selectIsCongratulating(store.getState())
  }
  // The calls run from left to right on the same store. After 'a' the second stage still lacks
  // 'c', hence false; 'c' was the last one open there, hence true.
  expect([finish('a'), finish('c')]).toEqual([false, true])
})

test('a stage knows of the course that was assigned since it was opened', async () => {
  const step = { id: 'a', contentId: 'a', title: text('Step') }
  const series = [{ backendId: 'a', title: text('Course'), actions: [step] }]
  const { store } = renderScreen(<StageDetailsModal componentId="/stage-details" stage={stage} />, {
    state: { user },
  })
  // The `stage` prop has no courses, and it stays as it is. The step can then just come from the
  // store, where the stage with the same id gets its course.
  expect(screen.queryByText('Step')).toBeNull()
  act(() => void store.dispatch(setTreatmentJourney([{ ...stage, series }])))
  // `getByText` throws if the text is missing, so this is the assertion.
  screen.getByText('Step')
})

test('a dislike names the stage, and a form asks for the reason', async () => {
  const answer = jest.fn(() => ({ data: { submitUserFeedback: { ok: true } } }))
  renderScreen(<StageDetailsModal componentId="/stage-details" stage={stage} />, {
    state: { user },
    answers: { 'POST /graphql': answer },
  })
  fireEvent.press(screen.getByRole('button', { name: 'No' }))
  await settle()
  // The mock is declared without parameters, so its calls need a cast before the body of the first
  // request can be taken out.
  const [[{ body }]] = answer.mock.calls as unknown as [[RequestInit]]
  // The slug of the stage is the source, both in what is sent and in the props of the form below.
  expect(JSON.parse(body as string).variables).toMatchObject({ source: 'getSetUp', value: 'dislike' })
  expect(shellState.get().modals).toMatchObject([
    { id: TREATMENT_JOURNEY_FEEDBACK_MODAL_ID, passProps: { source: 'getSetUp' } },
  ])
})
