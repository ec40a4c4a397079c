import { type StoreAction } from './actions'
import { logoutRequest } from './creators/auth'
import { languageChanged } from './creators/user'
import { activity } from './slices/activity'
import { alerts } from './slices/alerts'
import { appPreferences } from './slices/appPreferences'
import { appState } from './slices/appState'
import { auth } from './slices/auth'
import { banners } from './slices/banners'
import { biomarkerActions } from './slices/biomarkerActions'
import { biomarkerFeedback } from './slices/biomarkerFeedback'
import { biometrics } from './slices/biometrics'
import { bluetooth } from './slices/bluetooth'
import { chat } from './slices/chat'
import { communityWebUrl } from './slices/communityWebUrl'
import { config } from './slices/config'
import { Content } from './slices/content'
import { enrollment } from './slices/enrollment'
import { goal } from './slices/goal'
import { graphData } from './slices/graphData'
import { latestReadings } from './slices/latestReadings'
import { notifications } from './slices/notifications'
import { patientActions } from './slices/patientActions'
import { reflection } from './slices/reflection'
import { structuredChat } from './slices/structuredChat'
import { tasks } from './slices/tasks'
import { treatmentJourney } from './slices/treatmentJourney'
import { user } from './slices/user'
import { userCareTeam } from './slices/userCareTeam'
import { userMedications } from './slices/userMedications'
import { userNutrition } from './slices/userNutrition'
import { userSettings } from './slices/userSettings'
import { userTracking } from './slices/userTracking'
import { weeklySummary } from './slices/weeklySummary'
import { zeltoMeter } from './slices/zeltoMeter'

const slices = {
  activity,
  alerts,
  appPreferences,
  appState,
  auth,
  biomarkerFeedback,
  biometrics,
  chat,
  communityWebUrl,
  config,
  content: Content,
  enrollment,
  goal,
  latestReadings,
  notifications,
  reflection,
  tasks,
  user,
  userSettings,
  patientActions,
  biomarkerActions,
  weeklySummary,
  graphData,
  userCareTeam,
  userTracking,
  userMedications,
  userNutrition,
  banners,
  structuredChat,
  zeltoMeter,
  bluetooth,
  treatmentJourney,
}

export type RootState = { [Name in keyof typeof slices]: ReturnType<(typeof slices)[Name]> }

/** Only these slices survive a logout. Their own reducers handle the same action, and decide which of their fields stay. */
const keepAfterLogout = ({
  auth,
  appPreferences,
  config,
  notifications,
}: Partial<RootState>): Partial<RootState> => ({ auth, appPreferences, config, notifications })

/**
 * The slices with texts that the back end has written in the person's language. After a change of the language the screens
 * load them again.
 */
const TRANSLATED: (keyof RootState)[] = [
  'activity',
  'biomarkerActions',
  'content',
  'goal',
  'graphData',
  'patientActions',
  'structuredChat',
  'tasks',
  'treatmentJourney',
  'userCareTeam',
  'userMedications',
  'userNutrition',
  'userTracking',
  'weeklySummary',
]

const keepAfterLanguageChange = (state: Partial<RootState>): Partial<RootState> => ({
  ...state,
  ...Object.fromEntries(TRANSLATED.map(name => [name, undefined])),
})

/** The actions that reset parts of the store. The functions return what stays; all other slices get their initial state. */
const RESETS: Partial<Record<string, (state: Partial<RootState>) => Partial<RootState>>> = {
  [logoutRequest.type]: keepAfterLogout,
  [languageChanged.type]: keepAfterLanguageChange,
}

/**
 * Runs the reducers of all slices. Returns the same state if none of them has changed anything, so that nothing renders again.
 */
export const rootReducer = (state: Partial<RootState> = {}, action: StoreAction): RootState => {
  const stateAfterReset = RESETS[action.type]?.(state) ?? state
  const reduced = Object.entries(slices).map(([name, reduce]) => {
    const slice = stateAfterReset[name as keyof RootState]
    return [name, (reduce as (slice: unknown, action: StoreAction) => unknown)(slice, action)]
  })
  const next = Object.fromEntries(reduced) as RootState
  return reduced.some(([name, slice]) => slice !== state[name as keyof RootState])
    ? next
    : (state as RootState)
}
