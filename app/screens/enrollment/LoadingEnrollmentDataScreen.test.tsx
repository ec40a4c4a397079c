/*
 * Renders the loading screen against prepared answers and checks which screens it opens, and what
 * it does on the way: activating the care team, keeping the saved login, renewing tokens,
 * restoring drafts and informing the flag service. The helper answerOf builds a status answer from
 * a few fields, open renders the screen with it, and isShown looks for a screen's ID in the root
 * of the navigation shell. Loading is asynchronous, so the tests wait for the root or the screen
 * to change before they check the rest.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { setRoot } from '@zelto/platform/navigation'
import { shellState } from '@zelto/platform/navigation/shellState'
import { type EarlyQualificationTask, type OpsTasks } from '@zelto/wire/enrollment'
import { detectStartedTreatment } from '../../actions/profile/detectStartedTreatment'
import { CARE_PLAN_ENDPOINT, REFRESH_TOKEN_API_ENDPOINT } from '../../api/endpoints'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../../navigation/layouts'
import { selectInitial } from '../../navigation/rootLayout'
import {
  ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID,
  ENROLLMENT_SCREEN_ID,
  ENROLLMENT_TODAY_SCREEN_ID,
  LOADING_USER_DATA_SCREEN_ID,
} from '../../navigation/screenIds'
import { getDraft } from '../../storage/drafts'
import { setAutoLogin } from '../../store/creators/appPreferences'
import { refreshSuccess } from '../../store/creators/auth'
import { setAccountType } from '../../store/creators/user'
import { type Answers, refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import LoadingEnrollmentDataScreen from './LoadingEnrollmentDataScreen'

const STATUSES = 'GET /api/v1/all-enrollment-statuses'
const ACTIVATION = 'POST /api/v1/activate-care-team'

/**
 * Only what differs from an applicant who has done everything: an empty object gives a complete
 * early qualification, a verified phone and no deployment.
 */
interface Records {
  /** Null if the answer has no tasks. */
  earlyQualification?: EarlyQualificationTask | null
  deployment?: OpsTasks['deployment']
  phoneVerified?: boolean
}

/**
 * The given task is spread after is_complete, so it can override the true. With notComplete the
 * answer has is_complete false; with notQualified it stays true and gains the eligibility.
 */
const answerOf = ({ earlyQualification, deployment, phoneVerified = true }: Records) => ({
  tasks:
    earlyQualification === null
      ? undefined
      : { early_qualification: { is_complete: true, ...earlyQualification } },
  ops_tasks: { deployment },
  user: { zelto_id: 'zelto-1', phone_verified: phoneVerified },
})

/**
 * By default the GraphQL answer has no patient user. Entries in answers are spread last, so they
 * replace a default with the same key.
 */
const open = (
  statuses: unknown,
  variant = 'accelerated',
  data: object = { patientUser: null },
  answers: Answers = {},
) => {
  const identify = jest.spyOn(ZeltoLaunchDarklyClient, 'identify').mockResolvedValue()
  jest.spyOn(ZeltoLaunchDarklyClient, 'getStringFlag').mockResolvedValue(variant)
  const { store, requests } = renderScreen(<LoadingEnrollmentDataScreen />, {
    answers: { [STATUSES]: statuses, [ACTIVATION]: {}, 'POST /graphql': { data }, ...answers },
  })
  // The saved login starts switched on, so that a test can tell whether the screen left it on or
  // switched it off.
  store.dispatch(setAutoLogin(true))
  // Compares only the end of the URL, so the host does not matter, and neither does the method.
  const callsTo = (path: string) => requests.mock.calls.filter(([url]) => String(url).endsWith(path)).length
  const isActivated = () => callsTo('activate-care-team') > 0
  return { store, identify, isActivated, callsTo }
}

// Puts the loading layout back, as the shell state outlives a test and would still hold the
// screens that the previous one opened.
beforeEach(() => setRoot(selectInitial(FULL_LOADING_ENROLLMENT_DATA_ROOT)))

/**
 * The quotes around the ID keep it from matching as a part of a longer ID.
 */
const isShown = (id: string) => JSON.stringify(shellState.get().root).includes(`"${id}"`)

const notComplete = { is_complete: false } as EarlyQualificationTask
const notQualified = { employer_eligibility_qualification: 'not_qualified' } as EarlyQualificationTask

// Each row has a name, the records, the variant of the flag and the ID of the expected screen. The
// waitlist row keeps a complete early qualification, so there the deployment alone leads away from
// the tabs.
test.each<[string, Records, string, string]>([
  ['who has given all goes on in the tabs', {}, 'accelerated', ENROLLMENT_TODAY_SCREEN_ID],
  [
    'so does who may be no case for the payer',
    { earlyQualification: notQualified },
    'accelerated',
    ENROLLMENT_TODAY_SCREEN_ID,
  ],
  [
    'who broke off the sign-up goes on with it',
    { earlyQualification: notComplete },
    'accelerated',
    ENROLLMENT_SCREEN_ID,
  ],
  ['so does who has no tasks yet', { earlyQualification: null }, 'accelerated', ENROLLMENT_SCREEN_ID],
  [
    'so does who has not proved the phone',
    { earlyQualification: notComplete, phoneVerified: false },
    'accelerated',
    ENROLLMENT_SCREEN_ID,
  ],
  [
    'who is on the waitlist learns of it',
    { deployment: { isWaitlisted: true } },
    'accelerated',
    ENROLLMENT_SCREEN_ID,
  ],
  ['without the new enrollment it is the web', {}, 'control', ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID],
])('%s', async (_name, records, variant, id) => {
  const { store, isActivated } = open(answerOf(records), variant)
  await waitFor(() => expect(isShown(id)).toBe(true))
  const isInTabs = id === ENROLLMENT_TODAY_SCREEN_ID
  // Both go together: only applicants who reach the tabs get a care team activated and keep the
  // saved login.
  expect([isActivated(), store.getState().appPreferences.shouldAutoLogin]).toEqual([isInTabs, isInTabs])
})

// Each row has the end of the test's name, the name of the plan in the record, the answer of the
// care plan endpoint and the ID of the expected screen.
test.each<[string, string | null, unknown, string]>([
  // Whichever it is: the back end may know more plans than this app.
  [
    'a care plan has begun the treatment, without this phone hearing of it',
    'new',
    {},
    LOADING_USER_DATA_SCREEN_ID,
  ],
  [
    'a care plan, but is refused as a patient, is still an applicant',
    'new',
    refusal(401, {}),
    ENROLLMENT_TODAY_SCREEN_ID,
  ],
  ['a care plan that is empty is still an applicant', 'new', null, ENROLLMENT_TODAY_SCREEN_ID],
  ['a care plan without a name is still an applicant', '', {}, ENROLLMENT_TODAY_SCREEN_ID],
  ['no care plan is still an applicant', null, {}, ENROLLMENT_TODAY_SCREEN_ID],
])('whose record has %s', async (_name, plan, carePlan, id) => {
  const name = { __typename: 'Name', value: plan }
  // Keeps two cases apart: null means no plan at all, while an empty string gives a plan whose
  // name is empty.
  const currentPlanDefinition = plan === null ? null : { __typename: 'Plan', name }
  const { store, callsTo } = open(
    {
      ...answerOf({}),
      tasks: { early_qualification: { is_complete: true }, rovivi_history: { is_complete: true } },
    },
    'accelerated',
    { patientUser: { __typename: 'PatientUser', zeltoId: 'zelto-1', currentPlanDefinition } },
    {
      [`POST ${REFRESH_TOKEN_API_ENDPOINT}`]: { token: 'new', refreshToken: 'next', expiration: 9e9 },
      [`GET ${CARE_PLAN_ENDPOINT}`]: carePlan,
    },
  )
  store.dispatch(setAccountType('applicant'))
  store.dispatch(refreshSuccess('token', 9e9, 'first'))
  await waitFor(() => expect(isShown(id)).toBe(true))
  const isPatient = id === LOADING_USER_DATA_SCREEN_ID
  // As each return to the app does. No renewal may be lost for nothing.
  if (!isPatient) await store.dispatch(detectStartedTreatment())
  expect(store.getState().user.accountType).toBe(isPatient ? 'patient' : 'applicant')
  // A renewal is tried only for a plan with a name, and only once. In the row with the 401,
  // loading uses up that one renewal, and the second detection above must not add another, so the
  // count is 1. For an empty name or no plan it is 0.
  expect(callsTo(REFRESH_TOKEN_API_ENDPOINT)).toBe(plan ? 1 : 0)
})

test('the tabs open with what the applicant was writing when the app ended', async () => {
  const stored = jest.spyOn(encryptedStorage, 'getItem').mockResolvedValue('{"chatMessage":"Since Monday"}')
  open(answerOf({}))
  await waitFor(() => expect(isShown(ENROLLMENT_TODAY_SCREEN_ID)).toBe(true))
  // The draft is found under the zelto_id from the status answer. It must be there as soon as the
  // tabs are, hence no further waiting.
  expect(getDraft('zelto-1', 'chatMessage')).toBe('Since Monday')
  stored.mockRestore()
})

test('the flag service gets what it decides by, and a failed load can be repeated, or left', async () => {
  // The answer is a function that reads this variable at each request, so the same open screen can
  // fail first and succeed after the press.
  let statuses: unknown = new Error('offline')
  const { identify } = open(() => {
    if (statuses instanceof Error) throw statuses
    return statuses
  })
  const tryAgain = await screen.findByText('Try Again')
  expect(screen.getByText('Log out')).toBeTruthy()
  statuses = answerOf({ earlyQualification: { ...notQualified, diabetes_diagnosis: 'type2' } })
  fireEvent.press(tryAgain)
  // The diagnosis comes from diabetes_diagnosis, and not_qualified becomes false. The answer holds
  // no employer ID, so that value has to come from the app itself.
  await waitFor(() =>
    expect(identify).toHaveBeenLastCalledWith(
      'zelto-1',
      expect.objectContaining({
        diagnosis: 'type2',
        employer_id: 'dtpv1',
        is_qualified_for_deployment: false,
      }),
    ),
  )
})
