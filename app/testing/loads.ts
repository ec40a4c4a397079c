import { getAllActions } from '@zelto/experiences/actions/getAllActions'
import { fetchActivityIfNeeded } from '../actions/activityActions'
import { fetchApplicantCarePlan, fetchCarePlan } from '../actions/carePlan'
import { fetchApplicantChatMessages, fetchChatMessages } from '../actions/chat/fetchChatMessages'
import { fetchBiomarkerActions } from '../actions/fetchBiomarkerActions'
import { fetchPatientActionDetails } from '../actions/fetchPatientActionDetails'
import { fetchGoal } from '../actions/goalActions'
import { fetchGraphData } from '../actions/graphData'
import { queryInsights } from '../actions/insightActions'
import { fetchTodaysPatientActions } from '../actions/patientActionsApi'
import { fetchLatestWeight } from '../actions/profile/fetchLatestWeight'
import { getUserProfile } from '../actions/profile/getUserProfile'
import { fetchHasUsedStructuredChat } from '../actions/structuredChat/fetchHasUsedStructuredChat'
import { fetchStructuredChatConversations } from '../actions/structuredChat/fetchStructuredChatConversations'
import { fetchStructuredChatTopics } from '../actions/structuredChat/fetchStructuredChatTopics'
import { fetchTasks } from '../actions/taskActions'
import { fetchActionListSettings, fetchCommunitySettings } from '../actions/userSettings'
import { fetchContentVideos, fetchCurrentVideo } from '../actions/videos'
import { fetchWeeklySummary } from '../actions/weeklySummary'
import { graphqlClient } from '../api/graphqlClient'
import { loadJourneyStages } from '../api/loadJourneyStages'
import { type AsyncAction } from '../store/actions'
import { type RootState } from '../store/rootReducer'

/** A habit of the sample patient. */
export const HABIT_ID = 'water-1001'

const fromGraphQL =
  (query: () => Promise<unknown>): AsyncAction<Promise<unknown>> =>
  () =>
    query()

export type LoadRow = [
  path: string,
  load: AsyncAction<Promise<unknown>>,
  /** The least answer that it can do with. */
  least: unknown,
  /** Where a failure shows, if the load itself doesn't tell. */
  errorOf?: (state: RootState) => unknown,
]

/** All that the app loads of the patient API, by what it is for. */
export const loads: Record<string, LoadRow> = {
  tasks: ['/api/v2/tasks', fetchTasks(), {}],
  habits: ['/api/v2/actions', fetchTodaysPatientActions(), {}],
  tiles: ['/api/v2/actions/biomarkers', fetchBiomarkerActions(), {}],
  'a habit': [
    `/api/v2/actions/${HABIT_ID}/details`,
    fetchPatientActionDetails(HABIT_ID),
    { patient_action_id: HABIT_ID },
  ],
  goal: ['/goal', fetchGoal(), {}],
  weight: ['/api/v1/weight', fetchLatestWeight(), {}],
  history: ['/api/v1/history', fetchActivityIfNeeded(), {}, state => state.activity.error],
  graphs: ['/api/v1/encompass_all_graph/all', fetchGraphData('all'), {}],
  summary: [
    '/api/v1/weekly_summary',
    fetchWeeklySummary(),
    { days_on_zelto: null },
    state => state.weeklySummary.error,
  ],
  settings: ['/api/v1/user_settings', fetchCommunitySettings(), []],
  reminders: [
    '/api/v1/user/patient_system_properties/action_list_notifications_enabled',
    fetchActionListSettings(),
    {},
  ],
  'care plan': [
    '/api/v2/care_plan',
    fetchCarePlan(),
    { user_care_team: null },
    state => state.userCareTeam.error,
  ],
  videos: [
    '/api/v1/program_content/video/all',
    fetchContentVideos(),
    {},
    state => state.content.allVideos.error,
  ],
  'current video': ['/api/v1/program_content/video', fetchCurrentVideo(), {}],
  chat: ['/api/v1/chat', fetchChatMessages(), {}, state => state.chat.error],
  topics: ['/api/v1/structured_chat/topics', fetchStructuredChatTopics(), {}],
  'Quick Answers': ['/api/v1/structured_chat/conversations', fetchStructuredChatConversations(), {}],
  'use of Quick Answers': ['/api/v1/structured_chat/activities', fetchHasUsedStructuredChat(), {}],
  "an applicant's chat": [
    '/graphql',
    fetchApplicantChatMessages(),
    { data: { applicantMessages: null } },
    state => state.chat.error,
  ],
  "an applicant's advisor": [
    '/graphql',
    fetchApplicantCarePlan(),
    { data: { applicantOperatorInfo: null } },
    state => state.userCareTeam.error,
  ],
  profile: ['/graphql', getUserProfile(), undefined, state => state.user.fetchStatus === 'error'],
  'action cards': [
    '/graphql',
    fromGraphQL(() => getAllActions('me', graphqlClient)),
    { data: { seriesList: [], actions: null } },
  ],
  insights: ['/graphql', fromGraphQL(() => queryInsights(graphqlClient, 'me')), { data: { actions: null } }],
  journey: ['/graphql', fromGraphQL(() => loadJourneyStages('default-journey-set')), undefined],
}
