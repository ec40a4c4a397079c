import type { MessageCatalogModule } from './catalog'
import { activity } from './catalogs/activity'
import { appAccess } from './catalogs/appAccess'
import { base } from './catalogs/base'
import { benefitsTeam } from './catalogs/benefitsTeam'
import { biomarkers } from './catalogs/biomarkers'
import { capture } from './catalogs/capture'
import { carePlan } from './catalogs/carePlan'
import { chat } from './catalogs/chat'
import { languages, months, numbers, states } from './catalogs/constants'
import { content } from './catalogs/content'
import { dailyLog } from './catalogs/dailyLog'
import { enrollmentBase } from './catalogs/enrollmentBase'
import { failures } from './catalogs/failures'
import { feedback } from './catalogs/feedback'
import { forms } from './catalogs/forms'
import { graphs } from './catalogs/graphs'
import { habits } from './catalogs/habits'
import { history } from './catalogs/history'
import { historyInsights } from './catalogs/historyInsights'
import { insurance } from './catalogs/insurance'
import { login } from './catalogs/login'
import { menu } from './catalogs/menu'
import { meter } from './catalogs/meter'
import { navigation } from './catalogs/navigation'
import { notifications } from './catalogs/notifications'
import { patientProfile } from './catalogs/patientProfile'
import { payment } from './catalogs/payment'
import { personalNotes } from './catalogs/personalNotes'
import { primitives } from './catalogs/primitives'
import { profile } from './catalogs/profile'
import { profileEdits } from './catalogs/profileEdits'
import { safety } from './catalogs/safety'
import { screener } from './catalogs/screener'
import { search } from './catalogs/search'
import { sectionTable } from './catalogs/sectionTable'
import { session } from './catalogs/session'
import { settings } from './catalogs/settings'
import { staff } from './catalogs/staff'
import { supplies } from './catalogs/supplies'
import { supplyForms } from './catalogs/supplyForms'
import { support } from './catalogs/support'
import { today } from './catalogs/today'
import { treatmentJourney } from './catalogs/treatmentJourney'
import { videos } from './catalogs/videos'
import { webPages } from './catalogs/webPages'
import { weeklySummary } from './catalogs/weeklySummary'
import type { MessageDescriptor } from './message'

/** If two catalogs contain the same id, the text of the later one is shown. */
export const catalogs = {
  base,
  session,
  failures,
  notifications,
  staff,
  sectionTable,
  languages,
  months,
  numbers,
  states,
  biomarkers,
  dailyLog,
  safety,
  meter,
  today,
  habits,
  treatmentJourney,
  feedback,
  activity,
  weeklySummary,
  carePlan,
  chat,
  personalNotes,
  content,
  capture,
  screener,
  search,
  support,
  webPages,
  menu,
  settings,
  benefitsTeam,
  patientProfile,
  profileEdits,
  supplies,
  supplyForms,
  videos,
  insurance,
  payment,
  forms,
  enrollmentBase,
  login,
  navigation,
  appAccess,
  primitives,
  profile,
  history,
  historyInsights,
  graphs,
}

export type IdsOf<Catalog> = Catalog extends MessageCatalogModule<infer Id> ? Id : never
export type MessageId = IdsOf<(typeof catalogs)[keyof typeof catalogs]>

const merge = <Value>(maps: Record<string, Value>[]) => Object.assign({}, ...maps) as Record<MessageId, Value>
const catalogList = Object.values(catalogs)

/** The messages that are available from the start. `enrollment.ts` adds those for applicants. */
export const messages = merge<MessageDescriptor>(catalogList.map(catalog => catalog.messages))
export const en = merge<string>(catalogList.map(catalog => catalog.en))
export const es = merge<string>(catalogList.map(catalog => catalog.es))

/** The texts of both languages, by the ids of their messages. */
export const translations = { en, es }
