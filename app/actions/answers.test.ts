import { getAllActions } from '@zelto/experiences/actions/getAllActions'
import { setReportSink } from '@zelto/platform/crashReporter'
import { isSame } from '@zelto/utils/values'
import { graphqlClient } from '../api/graphqlClient'
import { graphqlClientOf } from '../api/graphqlLink'
import { loadJourneyStages } from '../api/loadJourneyStages'
import { type AsyncAction } from '../store/actions'
import { loadPatientActionsSuccess } from '../store/creators/patientActions'
import { type PatientAction } from '../store/patientAction'
import { type RootState } from '../store/rootReducer'
import { answerWith } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { fetchActivityIfNeeded } from './activityActions'
import { fetchApplicantCarePlan, fetchCarePlan } from './carePlan'
import { fetchApplicantChatMessages } from './chat/fetchApplicantChatMessages'
import { fetchChatMessages } from './chat/fetchChatMessages'
import { fetchGoal } from './goalActions'
import { fetchGraphData } from './graphData'
import { queryInsights } from './insightActions'
import {
  fetchBiomarkerActions,
  fetchPatientActionDetails,
  fetchTodaysPatientActions,
} from './patientActionsApi'
import { fetchLatestWeight } from './profile/fetchLatestWeight'
import { getUserProfile } from './profile/getUserProfile'
import { fetchHasUsedStructuredChat } from './structuredChat/fetchHasUsedStructuredChat'
import { fetchStructuredChatConversations } from './structuredChat/fetchStructuredChatConversations'
import { fetchStructuredChatTopics } from './structuredChat/fetchStructuredChatTopics'
import { fetchTasks } from './taskActions'
import { fetchActionListSettings, fetchCommunitySettings } from './userSettings'
import { fetchContentVideos, fetchCurrentVideo } from './videos'
import { fetchWeeklySummary } from './weeklySummary'

const action = { patientActionId: '1', startDateUtc: 'Wed, 01 May 2024 17:00:00 GMT' } as PatientAction

const fromGraphQL =
  (query: () => Promise<unknown>): AsyncAction<Promise<unknown>> =>
  () =>
    query()

type Row = [
  path: string,
  load: AsyncAction<Promise<unknown>>,
  /** The least answer that it can do with. */
  least: unknown,
  /** Where a failure shows, if the load itself doesn't tell. */
  errorOf?: (state: RootState) => unknown,
]

const loads: Record<string, Row> = {
  tasks: ['/api/v2/tasks', fetchTasks(), { tasks: [] }],
  habits: ['/api/v2/actions', fetchTodaysPatientActions(), { patient_actions: [] }],
  tiles: ['/api/v2/actions/biomarkers', fetchBiomarkerActions(), { patient_actions: [] }],
  'a habit': ['/api/v2/actions/1/details', fetchPatientActionDetails('1'), { patient_action_id: '1' }],
  goal: ['/goal', fetchGoal(), {}],
  weight: ['/api/v1/weight', fetchLatestWeight(), {}],
  history: ['/api/v1/history', fetchActivityIfNeeded(), { data: [] }, state => state.activity.error],
  graphs: ['/api/v1/encompass_all_graph/all', fetchGraphData('all'), { ketones: [] }],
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
    { all_videos: [] },
    state => state.content.allVideos.error,
  ],
  'current video': ['/api/v1/program_content/video', fetchCurrentVideo(), {}],
  chat: ['/api/v1/chat', fetchChatMessages(), { messages: [] }, state => state.chat.error],
  topics: ['/api/v1/structured_chat/topics', fetchStructuredChatTopics(), { topics: [] }],
  'Quick Answers': [
    '/api/v1/structured_chat/conversations',
    fetchStructuredChatConversations(),
    { conversations: [] },
  ],
  'use of Quick Answers': [
    '/api/v1/structured_chat/activities',
    fetchHasUsedStructuredChat(),
    { activities: [] },
  ],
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
  journey: ['/graphql', fromGraphQL(() => loadJourneyStages('journey')), undefined],
}

const hasFailed = async ([path, load, , errorOf]: Row, answer: unknown) => {
  const { dispatch, getState } = testStore()
  graphqlClientOf(String(Math.random()), getState().config.websiteURL)
  dispatch(loadPatientActionsSuccess([action], { after: action.startDateUtc, before: action.startDateUtc }))
  answerWith({ [`${path === '/graphql' ? 'POST' : 'GET'} ${path}`]: answer })
  try {
    return (await dispatch(load)) === false || !!errorOf?.(getState())
  } catch {
    return true
  }
}

const page = (type: string) => () => new Response('\n<!doctype html>', { headers: { 'content-type': type } })
const wrongAnswers = {
  null: null,
  'a list': [],
  'an empty record': {},
  'an empty answer': () => new Response(''),
  'a web page': page('text/html'),
  'a web page that is called JSON': page('application/json'),
}

test.each(Object.entries(loads))(
  '%s: an answer without what it is for is a failed load',
  async (_name, row) => {
    setReportSink(() => {})
    const [, , least] = row
    for (const [wrong, answer] of Object.entries(wrongAnswers))
      expect([wrong, await hasFailed(row, answer)]).toEqual([wrong, !isSame(answer, least)])
  },
)

// The whole answers of the other two stand in tests of their own.
const withLeast = Object.entries(loads).filter(([, [, , least]]) => least)

test.each(withLeast)('%s: what an answer may lack is no failure', async (_name, row) => {
  expect(await hasFailed(row, row[2])).toBe(false)
})
