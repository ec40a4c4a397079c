import type { Subject } from '../Subject'
import { account } from './account'
import { applicantChat } from './applicantChat'
import { carePlan } from './carePlan'
import { chat } from './chat'
import { contentActions } from './contentActions'
import { deviceBindings } from './deviceBindings'
import { flags } from './flags'
import { goal } from './goal'
import { graphData } from './graphData'
import { history } from './history'
import { insights } from './insights'
import { marketingEvents } from './marketingEvents'
import { meter } from './meter'
import { notes } from './notes'
import { patientActions } from './patientActions'
import { profile } from './profile'
import { readings } from './readings'
import { screeners } from './screeners'
import { session } from './session'
import { structuredChat } from './structuredChat'
import { supplies } from './supplies'
import { tasks } from './tasks'
import { userFeedback } from './userFeedback'
import { weeklySummary } from './weeklySummary'

export const subjects: Subject[] = [
  session,
  account,
  deviceBindings,
  flags,
  profile,
  supplies,
  goal,
  readings,
  meter,
  history,
  graphData,
  weeklySummary,
  tasks,
  patientActions,
  contentActions,
  insights,
  userFeedback,
  screeners,
  notes,
  marketingEvents,
  carePlan,
  chat,
  applicantChat,
  structuredChat,
]
