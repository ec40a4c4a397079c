import { account } from './account/account'
import { deviceBindings } from './account/deviceBindings'
import { session } from './account/session'
import { assistant } from './assistant/assistant'
import { bookmarks } from './bookmarks/bookmarks'
import { carePlan } from './carePlan/carePlan'
import { applicantChat } from './chat/applicantChat'
import { chat } from './chat/chat'
import { communityPages } from './community/communityPages'
import { content } from './content/content'
import { contentSearch } from './contentSearch/contentSearch'
import { applicants } from './enrollment/applicants'
import { basicInformation } from './enrollment/basicInformation'
import { coverages } from './enrollment/coverages'
import { eligibility } from './enrollment/eligibility'
import { formLookups } from './enrollment/formLookups'
import { forms } from './enrollment/forms'
import { signUp } from './enrollment/signUp'
import { flags } from './flags/flags'
import { goal } from './goal/goal'
import { tasks } from './goal/tasks'
import { patientActions } from './habits/patientActions'
import { helpCenter } from './help/helpCenter'
import { otherPages } from './help/otherPages'
import { standIns } from './help/standIns'
import { tickets } from './help/tickets'
import { identity } from './identity/identity'
import { imageHost } from './images/imageHost'
import { insuranceCheck } from './insurance/insuranceCheck'
import { staffCoverage } from './insurance/staffCoverage'
import { contentActions } from './journey/contentActions'
import { labResults } from './labResults/labResults'
import { labLocator } from './labs/labLocator'
import { labOptions } from './labs/labOptions'
import { marketingEvents } from './marketingEvents/marketingEvents'
import { meter } from './meter/meter'
import { profile } from './profile/profile'
import { userFeedback } from './profile/userFeedback'
import { pushService } from './push/pushService'
import { notes } from './readings/notes'
import { readings } from './readings/readings'
import { screeners } from './screeners/screeners'
import type { Feature } from './server/Feature'
import { userSettings } from './settings/userSettings'
import { skills } from './skills/skills'
import { staffLogin } from './staff/staffLogin'
import { staffPatients } from './staff/staffPatients'
import { structuredChat } from './structuredChat/structuredChat'
import { graphData } from './summaries/graphData'
import { history } from './summaries/history'
import { insights } from './summaries/insights'
import { weeklySummary } from './summaries/weeklySummary'
import { supplies } from './supplies/supplies'
import { videos } from './videos/videos'
import { calendarSite } from './visits/calendarSite'
import { scheduledCalls } from './visits/scheduledCalls'
import { schedulingService } from './visits/schedulingService'
import { resourceCenter } from './webPages/resourceCenter'
import { webPages } from './webPages/webPages'

/** The features of the website. */
export const websiteFeatures: Feature[] = [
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
  content,
  bookmarks,
  assistant,
  communityPages,
  userSettings,
  skills,
  videos,
  resourceCenter,
  webPages,
  staffLogin,
  staffCoverage,
  staffPatients,
  identity,
  labResults,
]

/** The features of the enrollment portal. */
export const portalFeatures: Feature[] = [
  signUp,
  basicInformation,
  applicants,
  coverages,
  eligibility,
  insuranceCheck,
  forms,
  formLookups,
  scheduledCalls,
  labOptions,
]

/** The services outside the programme. */
export const outsideFeatures: Feature[] = [
  contentSearch,
  helpCenter,
  tickets,
  otherPages,
  schedulingService,
  calendarSite,
  labLocator,
  standIns,
  imageHost,
  pushService,
]
