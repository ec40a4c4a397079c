// Two people may share a phone. Here Ana begins something and logs out, Ben logs in, and only then Ana's answer comes. It must
// not change, open, store or send anything for Ben.

import { setLogVerbosity } from '@apollo/client'
import { StructuredOptionDialogData } from '@zelto/chat/samples/dialogs'
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import * as keptPictures from '@zelto/platform/keptPictures'
import * as shell from '@zelto/platform/navigation/shell'
import { network } from '@zelto/platform/network'
import * as pictures from '@zelto/platform/pictures'
import { storage } from '@zelto/platform/storage'
import { noop } from '@zelto/utils/noop'
import { type AccountType } from '@zelto/wire/session'
import { Alert } from 'react-native'
import { fetchAssistantSearch } from '../actions/chat/fetchAssistantSearch'
import { resendChatMessage } from '../actions/chat/resendChatMessage'
import { sendAssistantConversationDialog } from '../actions/chat/sendAssistantConversationDialog'
import { sendChatMessage } from '../actions/chat/sendChatMessage'
import { confirmPhone } from '../actions/confirmPhone'
import { createPersonalNote } from '../actions/createPersonalNote'
import { recordUserHasSeenGoal } from '../actions/goalActions'
import { loadEnrollmentStatuses } from '../actions/loadEnrollmentStatuses'
import { zeltoMeterSyncSuccess } from '../actions/meter/sendMadeUpRecords'
import { loadMeterLocalStorage } from '../actions/meter/storedMeter'
import { updateGlucoseMeasurementTime } from '../actions/meter/updateGlucoseMeasurementTime'
import { registerPushNotifications } from '../actions/notifications/registration'
import { handleActionSheetSelection } from '../actions/pictures/imagePicker'
import { placeOrder } from '../actions/placeOrder'
import { detectStartedTreatment } from '../actions/profile/detectStartedTreatment'
import { editUserProfileGoal } from '../actions/profile/editUserProfile'
import { loadProfileIfPatient } from '../actions/profile/loadProfileIfPatient'
import { transitionApplicantToPatient } from '../actions/profile/transitionApplicantToPatient'
import { uploadUserProfilePhoto } from '../actions/profile/uploadUserProfilePhoto'
import { verifyPhoneToken } from '../actions/profile/verifyPhoneToken'
import { questionnaireFailure } from '../actions/questionnaireFailure'
import { listenToInternet } from '../actions/readings/connection'
import { openResponse } from '../actions/readings/openResponse'
import { sendQueuedReadings } from '../actions/readings/sendQueuedReadings'
import { showGuidance } from '../actions/readings/showGuidance'
import { submitWeight } from '../actions/readings/submitReadings'
import { endSession } from '../actions/session/logout'
import { fetchBotReply } from '../actions/structuredChat/fetchBotReply'
import { completeTask } from '../actions/taskActions'
import { toggleCommunityNotificationSetting } from '../actions/toggleNotificationSetting'
import { updateTreatmentJourney } from '../actions/treatmentJourney'
import { graphqlClient } from '../api/graphqlClient'
import { graphqlClientOf } from '../api/graphqlLink'
import { patientApi } from '../api/patientApi'
import { REFLECTION_MODAL_ID } from '../navigation/screenIds'
import { activateCareTeam } from '../screens/enrollment/activateCareTeam'
import { findDestination } from '../screens/enrollment/findDestination'
import { startTreatment } from '../screens/enrollment/transition/startTreatment'
import { syncAgain } from '../screens/meter/syncAgain'
import { encryptedFlags, setEncryptedItem } from '../storage/encryptedItems'
import { type AsyncAction } from '../store/actions'
import { type Store } from '../store/createStore'
import { setSanityLastRefreshedAt } from '../store/creators/appState'
import { authRequest, authSuccess, loginSuccess } from '../store/creators/auth'
import { queueChatMessage } from '../store/creators/chat'
import { loadEnrollmentStatusesSuccess } from '../store/creators/enrollment'
import { loadGoalSuccess } from '../store/creators/goal'
import { loadPatientActionsSuccess } from '../store/creators/patientActions'
import { getUserProfileSuccessGQL } from '../store/creators/user'
import { receiveUserSettings } from '../store/creators/userSettings'
import { currentStore } from '../store/currentStore'
import { type RootState } from '../store/rootReducer'
import { selectUserId } from '../store/slices/user'
import { HABIT_ID, loads } from '../testing/loads'
import { serverChatMessage } from '../testing/serverChatMessage'
import { testStore } from '../testing/testStore'

jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)
jest.mock('@zelto/platform/keptPictures', () => jest.requireActual('@zelto/platform/keptPictures/index.web'))
jest.mock('@zelto/platform/fileTransfer', () => ({
  appendFile: async (form: FormData, name: string, uri: string) => form.append(name, uri),
  disposeTransferSession: async () => {},
}))
jest.mock('@zelto/platform/pictures', () => ({
  __esModule: true,
  takePicture: async () => ({ assets: [] }),
}))
jest.mock('../actions/pictures/picturePermissions', () => ({ requestCameraPermissions: async () => true }))

type Row = [
  begin: AsyncAction<unknown>,
  /** What the back end answers to each request. A text is a web page. */
  answer?: unknown,
  /** What both are. By default they are patients. */
  accountType?: AccountType,
]

const guidance = { location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate: 'Private' } }
const sentMessage = { message: serverChatMessage({ id: 9, is_to_user: false, content: 'Private' }) }
const enrollment = { user: { zelto_id: 'a' }, tasks: {} }
const renewedTokens = { token: 'new', refreshToken: 'newer', expiration: 4_000_000_000 }
const carePlan = { patientUser: { zeltoId: 'a', currentPlanDefinition: { name: { value: 'reversal' } } } }
const outdatedProfile = { message: 'There was a problem with the request: StatusCode.FAILED_PRECONDITION' }
const stages = [{ id: '1', title: 'Start' }]
const journey = { journeySetsContent: [{ journeys: stages }], journeysContent: stages }
const meterValue = { value: 90, initialUnitCode: 1, isInfinity: false }

/** Stands for what a screen does when something has ended. */
const changeStore = () => void currentStore().dispatch(setSanityLastRefreshedAt(Date.now()))

const confirmCode: AsyncAction<unknown> = dispatch =>
  dispatch(confirmPhone({ verificationCode: '1' })).then(changeStore)

const resendToAdvisor: AsyncAction<unknown> = dispatch => {
  const message = { id: 5, source: 'applicant', content: 'Private', sentOn: new Date() } as const
  dispatch(queueChatMessage(message))
  return dispatch(resendChatMessage({ ...message, state: 'failed' }))
}

/** Whoever adds something that loads or sends adds a row. For an ordinary load, its row in `loads` is enough. */
const rows: Record<string, Row> = {
  ...Object.fromEntries(
    Object.entries(loads).map(([name, [, load, answer]]): [string, Row] => [
      `loads: ${name}`,
      [load, answer],
    ]),
  ),
  'sends a text and a photo': [sendChatMessage('Private', new Date(), 'blob:photo'), sentMessage],
  'sends a text without having it confirmed': [sendChatMessage('Private', new Date()), {}],
  'sends a failed message to the advisor again': [resendToAdvisor, { data: {} }, 'applicant'],
  'sends a photo again, and how old it is': [
    resendChatMessage({
      id: 5,
      content: '',
      pictureURLs: ['/photo'],
      sentOn: new Date(Date.now() - 3_600_000),
    } as never),
    sentMessage,
  ],
  'answers a dialog in the chat': [
    sendAssistantConversationDialog(StructuredOptionDialogData, new Date()),
    {},
  ],
  'gets an answer of the assistant': [fetchAssistantSearch(9), {}],
  'waits for the bot': [fetchBotReply([]), { conversations: [] }],
  'writes a note': [createPersonalNote('Private')],
  'edits the profile': [editUserProfileGoal('Private')],
  'edits a profile that another device has changed': [
    editUserProfileGoal('Private'),
    { errors: [outdatedProfile] },
  ],
  'confirms a new phone number': [verifyPhoneToken('token'), {}],
  'uploads a portrait': [uploadUserProfilePhoto('blob:portrait')],
  'uploads a portrait, and looks whether it is saved': [uploadUserProfilePhoto('blob:portrait'), '<html>'],
  'takes a picture': [() => handleActionSheetSelection(changeStore, undefined, 0)],
  'completes a task': [completeTask('7')],
  'has seen the goal': [recordUserHasSeenGoal()],
  'turns off a setting': [toggleCommunityNotificationSetting('posts')],
  'sees her progress in the journey': [updateTreatmentJourney([]), { data: journey }],
  'places an order': [
    (dispatch, getState) => {
      const send = async () => (await patientApi(getState()).post('/order')).id
      return dispatch(placeOrder({ what: 'strips', send, afterwards: changeStore }))
    },
    { id: 'order' },
  ],
  'opens a questionnaire': [
    async (dispatch, getState) => {
      const fail = dispatch(questionnaireFailure())
      await patientApi(getState()).get('/questionnaire').catch(noop)
      fail('load')
    },
  ],
  'registers for notifications': [registerPushNotifications('private'), { channel: { address: 'private' } }],
  'gets guidance': [openResponse(guidance)],
  'has guidance left to read': [
    async (dispatch, getState) => {
      const sync = { records: [], guidance: [] }
      const unread = { values: [], responses: [{ response: guidance, since: Date.now() }], sync }
      await setEncryptedItem(encryptedFlags.unreadGuidance, unread, selectUserId(getState())!)
      await showGuidance()
    },
  ],
  'sends a reading': [
    async dispatch => {
      await dispatch(submitWeight('150', new Date()))
      dispatch(sendQueuedReadings())
    },
    { feedback: [{ type: 'static_response', key: 'low', content: 'Private' }] },
  ],
  'corrects a reading': [
    updateGlucoseMeasurementTime({ reading_id: 1, measurement_time: 'fasting' } as never, 'list'),
  ],
  'has a meter': [loadMeterLocalStorage()],
  'syncs the meter again': [syncAgain()],
  'sends the readings of the meter': [
    zeltoMeterSyncSuccess([{ sampleCode: 1, timestamp: 1e9, prandialCode: 1, value: meterValue }]),
    { glucose_records: [{ id: 1, occurred_on: '2026-05-01T10:00:00Z', value: 90, key: 'fasting' }] },
  ],
  'loads the enrollment': [loadEnrollmentStatuses(), enrollment, 'applicant'],
  'goes on with the enrollment': [findDestination(), enrollment, 'applicant'],
  'confirms the phone number': [confirmCode, { verified: true }, 'applicant'],
  'confirms the phone number with a used code': [confirmCode, {}, 'applicant'],
  'gets a care team': [activateCareTeam(), {}, 'applicant'],
  'starts the treatment': [startTreatment(changeStore), {}, 'applicant'],
  'becomes a patient': [transitionApplicantToPatient(), {}, 'applicant'],
  'may be a patient by now': [loadProfileIfPatient(), renewedTokens, 'applicant'],
  'has become a patient on another device': [
    detectStartedTreatment(),
    { ...renewedTokens, data: carePlan },
    'applicant',
  ],
}

// Readings are only sent over a connection that the phone has reported.
jest.spyOn(network, 'onChange').mockImplementation(listener => {
  listener({ type: 'wifi', isReachable: true })
  return noop
})
listenToInternet(noop)

// The GraphQL client would warn of each field that these answers lack.
setLogVerbosity('silent')

/** How many answers still come in time. All others wait in `lateAnswers` until Ben is logged in. */
let answersInTime = Infinity
const lateAnswers: (() => void)[] = []
const arrival = async () => {
  if (answersInTime-- <= 0) await new Promise<void>(resolve => lateAnswers.push(resolve))
}

/** Lets a function of the phone answer late, too. */
const delay = <Name extends string>(module: Record<Name, (...args: any[]) => unknown>, name: Name) => {
  const answer = module[name]
  module[name] = async (...args) => {
    await arrival()
    return answer(...args)
  }
}
delay(storage, 'getItem')
delay(encryptedStorage, 'getItem')
delay(keptPictures, 'downloadPicture')
delay(pictures, 'takePicture')

const requests = jest.spyOn(globalThis, 'fetch')
const opening: jest.SpyInstance[] = [
  jest.spyOn(shell, 'setRoot'),
  jest.spyOn(shell, 'push'),
  jest.spyOn(shell, 'showModal'),
  jest.spyOn(shell, 'showOverlay'),
  jest.spyOn(Alert, 'alert'),
]
const storing: jest.SpyInstance[] = [jest.spyOn(storage, 'setItem'), jest.spyOn(encryptedStorage, 'setItem')]
const callsOf = (spies: jest.SpyInstance[]) => spies.flatMap(({ mock }) => mock.calls)

/** Both have what the rows need: a profile, a goal, a setting, a habit, a confirmed phone number, a complete health history. */
const logIn = ({ dispatch, getState }: Store, person: number, accountType: AccountType) => {
  const ids = { userId: person, zeltoId: `person ${person}` }
  dispatch(authRequest())
  dispatch(loginSuccess({ ...ids, accountType }))
  dispatch(authSuccess(`token ${person}`, undefined, `refresh ${person}`))
  graphqlClientOf(`token ${person}`, getState().config.websiteURL)

  dispatch(getUserProfileSuccessGQL({ ...ids, versionId: '1' }))
  dispatch(loadGoalSuccess({ goal: { id: 1, title: 'Walk' } } as never))
  dispatch(receiveUserSettings([{ name: 'posts', value: 'enabled' }]))
  const time = 'Wed, 01 May 2024 17:00:00 GMT'
  const habit = { patientActionId: HABIT_ID, startDateUtc: time } as never
  dispatch(loadPatientActionsSuccess([habit], { after: time, before: time }))
  const tasks = { roviviHistory: { isComplete: true } }
  dispatch(loadEnrollmentStatusesSuccess({ user: { phoneVerified: true }, tasks }))
}

/** The last id. Each case has two new people, for whom nothing is left. The ids are so long that no time contains them. */
let lastPerson = 1_000_000_000

/**
 * Returns what Ben gets of what Ana has begun. So many of her answers come `inTime`. The `outcome` of all later requests is an
 * HTTP status, or a lost connection.
 */
const shareThePhone = async (
  [begin, answer = { data: null }, accountType = 'patient']: Row,
  { inTime, outcome }: { inTime: number; outcome: number | 'lost' },
) => {
  const ana = ++lastPerson
  const ben = ++lastPerson
  const phone = testStore()
  jest.clearAllTimers()
  let currentOutcome: typeof outcome = 200
  requests.mockImplementation(async url => {
    const isLogout = String(url).includes('logout')
    if (!isLogout) await arrival()
    if (currentOutcome === 'lost') throw new TypeError('Network request failed')
    if (typeof answer === 'string') return new Response(answer, { status: currentOutcome })
    return Response.json(answer, { status: currentOutcome })
  })
  const press = async () => {
    // Twice, because the second one may have to wait for the first.
    for (let presses = 0; presses < 2; presses++) void Promise.resolve(phone.dispatch(begin)).catch(noop)
    // A reading waits for a moment before it is sent.
    await jest.advanceTimersByTimeAsync(150)
  }

  logIn(phone, ana, accountType)
  requests.mockClear()
  answersInTime = inTime
  await press()
  const hasSent = requests.mock.calls.length > 0
  // A row that waits neither for an answer nor for a moment to pass would prove nothing.
  if (!inTime) expect(lateAnswers.length + jest.getTimerCount()).toBeGreaterThan(0)
  answersInTime = Infinity
  void phone.dispatch(endSession())
  await jest.advanceTimersByTimeAsync(50)
  logIn(phone, ben, accountType)

  const before = phone.getState()
  for (const spy of [requests, ...opening, ...storing]) spy.mockClear()
  const wasLate = lateAnswers.length > 0
  currentOutcome = outcome
  for (const arrive of lateAnswers.splice(0)) arrive()
  await jest.advanceTimersByTimeAsync(40_000)

  const after = phone.getState()
  const names = Object.keys(after) as (keyof RootState)[]
  const isAbout = (person: number, call: unknown) => JSON.stringify(call).includes(String(person))
  const forBen = {
    changed: names.filter(name => after[name] !== before[name]),
    opened: callsOf(opening),
    stored: callsOf(storing).filter(call => isAbout(ben, call)),
    // A request without a token would go out with his cookies.
    sent: requests.mock.calls
      .filter(([, init]) => init?.credentials !== 'omit')
      .map(([url, init]) => [url, init?.headers])
      .filter(call => isAbout(ben, call) || !isAbout(ana, call)),
  }

  // Nor does she keep him from doing the same, or leave him her answers.
  currentOutcome = 200
  for (const spy of [requests, ...opening]) spy.mockClear()
  await press()
  await jest.advanceTimersByTimeAsync(2000)
  const hasEffect = callsOf(opening).length > 0 || phone.getState() !== after
  const canDoTheSame = hasSent ? requests.mock.calls.length > 0 : hasEffect
  // Ben's answers must not serve the people of the next case.
  await graphqlClient.clearStore()
  return { wasLate, forBen: { ...forBen, canDoTheSame } }
}

const NOTHING = { changed: [], opened: [], stored: [], sent: [], canDoTheSame: true }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each(Object.entries(rows))('Ana %s, and Ben gets nothing of it', async (_name, row) => {
  // 401 and 429 end a session. After a lost connection, some requests are repeated.
  for (const outcome of [200, 401, 429, 'lost'] as const)
    for (let inTime = 0, wasLate = true; wasLate; inTime++) {
      const result = await shareThePhone(row, { inTime, outcome })
      wasLate = result.wasLate
      expect({ outcome, inTime, ...result.forBen }).toEqual({ outcome, inTime, ...NOTHING })
    }
})
