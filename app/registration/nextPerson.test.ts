// Two people may share a phone. Here Ana begins something and logs out, Ben logs in, and only then Ana's answer comes.

import { setLogVerbosity } from '@apollo/client'
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import * as keptPictures from '@zelto/platform/keptPictures'
import * as shell from '@zelto/platform/navigation/shell'
import * as pictures from '@zelto/platform/pictures'
import { storage } from '@zelto/platform/storage'
import { noop } from '@zelto/utils/noop'
import { type AccountType } from '@zelto/wire/session'
import { Alert } from 'react-native'
import { resendChatMessage } from '../actions/chat/resendChatMessage'
import { sendChatMessage } from '../actions/chat/sendChatMessage'
import { createPersonalNote } from '../actions/createPersonalNote'
import { recordUserHasSeenGoal } from '../actions/goalActions'
import { loadEnrollmentStatuses } from '../actions/loadEnrollmentStatuses'
import { zeltoMeterSyncSuccess } from '../actions/meter/sendMadeUpRecords'
import { loadMeterLocalStorage } from '../actions/meter/storedMeter'
import { updateGlucoseMeasurementTime } from '../actions/meter/updateGlucoseMeasurementTime'
import { handleActionSheetSelection } from '../actions/pictures/imagePicker'
import { placeOrder } from '../actions/placeOrder'
import { detectStartedTreatment } from '../actions/profile/detectStartedTreatment'
import { editUserProfileGoal } from '../actions/profile/editUserProfile'
import { loadProfileIfPatient } from '../actions/profile/loadProfileIfPatient'
import { transitionApplicantToPatient } from '../actions/profile/transitionApplicantToPatient'
import { uploadUserProfilePhoto } from '../actions/profile/uploadUserProfilePhoto'
import { questionnaireFailure } from '../actions/questionnaireFailure'
import { openResponse } from '../actions/readings/openResponse'
import { openUnreadResponses } from '../actions/readings/unreadResponses'
import { endSession } from '../actions/session/logout'
import { fetchBotReply } from '../actions/structuredChat/fetchBotReply'
import { completeTask } from '../actions/taskActions'
import { toggleCommunityNotificationSetting } from '../actions/toggleNotificationSetting'
import { updateTreatmentJourney } from '../actions/treatmentJourney'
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
import { setEnrollmentRoviviHistory } from '../store/creators/enrollment'
import { loadGoalSuccess } from '../store/creators/goal'
import { loadPatientActionsSuccess } from '../store/creators/patientActions'
import { getUserProfileSuccessGQL } from '../store/creators/user'
import { receiveUserSettings } from '../store/creators/userSettings'
import { currentStore } from '../store/currentStore'
import { type RootState } from '../store/rootReducer'
import { selectUserId } from '../store/slices/user'
import { answerWith, refusal } from '../testing/answers'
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
  /** What the back end answers to each request. */
  answer?: unknown,
  /** Whose screens have it. By default those of patients. */
  accountType?: AccountType,
]

const sentMessage = { message: serverChatMessage({ id: 9, is_to_user: false, content: 'Private' }) }
const statuses = { user: { zelto_id: 'a' }, tasks: {} }
const careplan = { zeltoId: 'a', currentPlanDefinition: { name: { value: 'Reversal' } } }
/** Renews the tokens, and has a care plan. */
const patientAccess = {
  token: 'new',
  refreshToken: 'newer',
  expiration: 4_000_000_000,
  data: { patientUser: careplan },
}
const guidance = { location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate: 'Private' } }
const meterRecord = {
  sampleCode: 1,
  timestamp: 1e9,
  prandialCode: 1,
  value: { value: 90, initialUnitCode: 1, isInfinity: false },
}
/** Stands for what a screen does when an action has ended. */
const changeStore = () => void currentStore().dispatch(setSanityLastRefreshedAt(Date.now()))

/** Whoever adds something that loads or sends adds a row. For an ordinary load, its row in `loads` is enough. */
const rows: Record<string, Row> = {
  ...Object.fromEntries(
    Object.entries(loads).map(([name, [, load, answer]]): [string, Row] => [`loads ${name}`, [load, answer]]),
  ),
  'sends a text and a photo': [sendChatMessage('Private', new Date(), 'blob:photo'), sentMessage],
  'sends a photo again': [
    resendChatMessage({ id: 5, content: '', pictureURLs: ['/photo'], sentOn: new Date() } as never),
    sentMessage,
  ],
  'waits for the bot': [fetchBotReply([]), { conversations: [] }],
  'writes a note': [createPersonalNote('Private')],
  'edits the profile': [editUserProfileGoal('Private')],
  'uploads a portrait': [uploadUserProfilePhoto('blob:portrait')],
  'completes a task': [completeTask('7')],
  'has seen the goal': [recordUserHasSeenGoal()],
  'turns off a setting': [toggleCommunityNotificationSetting('posts')],
  'loads the marked journey': [updateTreatmentJourney([])],
  'places an order': [
    (dispatch, getState) => {
      const send = async () => (await patientApi(getState()).post('/order')).id
      return dispatch(placeOrder({ what: 'strips', send, afterwards: [changeStore] }))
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
  'takes a picture': [() => handleActionSheetSelection(changeStore, undefined, 0)],
  'gets guidance': [openResponse(guidance, 'low')],
  'gets guidance that she has not read yet': [
    async (dispatch, getState) => {
      const unread = [{ response: guidance, since: Date.now() }]
      await setEncryptedItem(encryptedFlags.unreadResponses, unread, selectUserId(getState())!)
      await dispatch(openUnreadResponses())
    },
  ],
  'corrects a reading': [
    updateGlucoseMeasurementTime({ reading_id: 1, measurement_time: 'fasting' } as never, 'list'),
  ],
  'loads her meter': [loadMeterLocalStorage()],
  'syncs her meter again': [syncAgain()],
  'sends the readings of her meter': [zeltoMeterSyncSuccess([meterRecord])],
  'loads the enrollment': [loadEnrollmentStatuses(), statuses, 'applicant'],
  'goes on with the enrollment': [findDestination(), statuses, 'applicant'],
  'gets a care team': [activateCareTeam(), {}, 'applicant'],
  'starts the treatment': [startTreatment(changeStore), {}, 'applicant'],
  'becomes a patient': [transitionApplicantToPatient(), {}, 'applicant'],
  'may be a patient by now': [loadProfileIfPatient(), patientAccess, 'applicant'],
  'has become a patient on another device': [detectStartedTreatment(), patientAccess, 'applicant'],
}

// The GraphQL client would warn of each field that these answers lack.
setLogVerbosity('silent')

/** How many answers still come in time. All others wait in `late` until Ben is logged in. */
let answersInTime = Infinity
const late: (() => void)[] = []
const arrival = async () => {
  if (answersInTime-- <= 0) await new Promise<void>(resolve => late.push(resolve))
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

const opening = [
  jest.spyOn(shell, 'setRoot'),
  jest.spyOn(shell, 'push'),
  jest.spyOn(shell, 'showModal'),
  jest.spyOn(shell, 'showOverlay'),
  jest.spyOn(Alert, 'alert'),
] as jest.SpyInstance[]
const storing: jest.SpyInstance[] = [jest.spyOn(storage, 'setItem'), jest.spyOn(encryptedStorage, 'setItem')]
const callsOf = (spies: jest.SpyInstance[]) => spies.flatMap(({ mock }) => mock.calls)

const goal = { goal: { id: 1, title: 'Walk' } }
const TIME = 'Wed, 01 May 2024 17:00:00 GMT'
const habit = { patientActionId: HABIT_ID, startDateUtc: TIME }

const logIn = ({ dispatch, getState }: Store, person: number, accountType: AccountType) => {
  dispatch(authRequest())
  dispatch(loginSuccess({ userId: person, zeltoId: `person ${person}`, accountType }))
  dispatch(authSuccess(`token ${person}`, undefined, `refresh ${person}`))
  graphqlClientOf(`token ${person}`, getState().config.websiteURL)
  dispatch(setEnrollmentRoviviHistory({ isComplete: true }))
  // With its version, an edit of the profile is sent at once.
  if (accountType === 'patient')
    dispatch(getUserProfileSuccessGQL({ userId: person, zeltoId: `person ${person}`, versionId: '1' }))
  dispatch(loadGoalSuccess(goal as never))
  dispatch(receiveUserSettings([{ name: 'posts', value: 'enabled' }]))
  dispatch(loadPatientActionsSuccess([habit as never], { after: TIME, before: TIME }))
}

/** Each time they are others, so that nothing is left of the last ones. */
let lastPerson = 1000

interface Delay {
  answersInTime: number
  /** With which status the late answers come. */
  status: number
}

/** Returns what Ben gets of what Ana has begun, and whether any answer was late. */
const shareThePhone = async (
  [begin, answer = { data: null }, accountType = 'patient']: Row,
  delay: Delay,
) => {
  const ana = ++lastPerson
  const ben = ++lastPerson
  jest.clearAllTimers()
  let status = 200
  const requests = answerWith({})
  const answerLogout = requests.getMockImplementation()!
  requests.mockImplementation(async (url, init) => {
    if (/logout|channels/.test(String(url))) return answerLogout(url, init)
    await arrival()
    return refusal(status, status === 200 ? answer : {})()
  })
  const phone = testStore()
  /** Twice, because a second press may have to wait for the first. */
  const press = async () => {
    for (let presses = 0; presses < 2; presses++) void Promise.resolve(phone.dispatch(begin)).catch(noop)
    await jest.advanceTimersByTimeAsync(50)
  }

  answersInTime = Infinity
  logIn(phone, ana, accountType)
  answersInTime = delay.answersInTime
  await press()
  const hasSent = requests.mock.calls.length > 0
  answersInTime = Infinity
  void phone.dispatch(endSession())
  await jest.advanceTimersByTimeAsync(50)
  logIn(phone, ben, accountType)

  for (const spy of [requests, ...opening, ...storing]) spy.mockClear()
  const before = phone.getState()
  const wasLate = late.length > 0
  status = delay.status
  for (const arrive of late.splice(0)) arrive()
  await jest.advanceTimersByTimeAsync(40_000)

  const after = phone.getState()
  const isAbout = (person: number, call: unknown) => JSON.stringify(call).includes(String(person))
  const forBen = {
    changed: Object.entries(after).flatMap(([name, slice]) =>
      slice === before[name as keyof RootState] ? [] : name,
    ),
    opened: callsOf(opening),
    stored: callsOf(storing).filter(call => isAbout(ben, call)),
    // A request without a token would go out with his cookies.
    sent: requests.mock.calls
      .filter(([, init]) => init?.credentials !== 'omit')
      .map(([url, init]) => [url, init?.headers])
      .filter(call => isAbout(ben, call) || !isAbout(ana, call)),
  }

  status = 200
  for (const spy of [requests, ...opening]) spy.mockClear()
  await press()
  await jest.advanceTimersByTimeAsync(2000)
  const canDoTheSame = hasSent
    ? requests.mock.calls.length > 0
    : callsOf(opening).length > 0 || phone.getState() !== after
  return { wasLate, forBen: { ...forBen, canDoTheSame } }
}

const nothing = { changed: [], opened: [], stored: [], sent: [], canDoTheSame: true }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each(Object.entries(rows))('Ana %s, and Ben gets nothing of it', async (_name, row) => {
  for (const status of [200, 401, 429, 503])
    for (let wasLate = true, inTime = 0; wasLate; inTime++) {
      const delay = { answersInTime: inTime, status }
      const result = await shareThePhone(row, delay)
      wasLate = result.wasLate
      expect({ ...delay, ...result.forBen }).toEqual({ ...delay, ...nothing })
    }
})
