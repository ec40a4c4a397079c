import { type Page } from '../Page'
import { actionCards } from './actionCards'
import { activityList } from './activityList'
import { appHeadings } from './appHeadings'
import { appInputs } from './appInputs'
import { appOverlays } from './appOverlays'
import { appWidgets } from './appWidgets'
import { assistant } from './assistant'
import { buttons } from './buttons'
import { capture } from './capture'
import { cards } from './cards'
import { carePlan } from './carePlan'
import { charts } from './charts'
import { chat } from './chat'
import { chatInput } from './chatInput'
import { chatRows } from './chatRows'
import { chatScreen } from './chatScreen'
import { choices } from './choices'
import { colours } from './colours'
import { content } from './content'
import { discover } from './discover'
import { enrollmentCallouts } from './enrollmentCallouts'
import { enrollmentStatus } from './enrollmentStatus'
import { experiences } from './experiences'
import { feedback } from './feedback'
import { fields } from './fields'
import { finalSteps } from './finalSteps'
import { formQuestions } from './formQuestions'
import { formsPackage } from './formsPackage'
import { goalAndNotes } from './goalAndNotes'
import { graphInsights } from './graphInsights'
import { healthProfile } from './healthProfile'
import { icons } from './icons'
import { journey } from './journey'
import { kitButtons } from './kitButtons'
import { kitChoices } from './kitChoices'
import { kitFields } from './kitFields'
import { kitIcons } from './kitIcons'
import { kitSurfaces } from './kitSurfaces'
import { kitTables } from './kitTables'
import { labs } from './labs'
import { layouts } from './layouts'
import { libraryForm } from './libraryForm'
import { lists } from './lists'
import { menus } from './menus'
import { meter } from './meter'
import { notices } from './notices'
import { portalPages } from './portalPages'
import { portals } from './portals'
import { profile } from './profile'
import { progress } from './progress'
import { questionnaires } from './questionnaires'
import { quickAnswers } from './quickAnswers'
import { screener } from './screener'
import { signUp } from './signUp'
import { structuredChat } from './structuredChat'
import { supplies } from './supplies'
import { tabs } from './tabs'
import { texts } from './texts'
import { themeWidgets } from './themeWidgets'
import { todayMeter } from './todayMeter'
import { weeklySummary } from './weeklySummary'

/** In the order in which they are listed. The keys stand in addresses. */
export const pages: Record<string, Page> = {
  colours,
  texts,
  layouts,
  icons,
  buttons,
  fields,
  lists,
  menus,
  choices,
  libraryForm,
  healthProfile,
  formQuestions,
  formsPackage,
  capture,
  questionnaires,
  screener,
  notices,
  cards,
  content,
  assistant,
  discover,
  progress,
  tabs,
  kitButtons,
  kitFields,
  kitChoices,
  kitSurfaces,
  kitTables,
  kitIcons,
  experiences,
  actionCards,
  activityList,
  journey,
  meter,
  profile,
  goalAndNotes,
  weeklySummary,
  carePlan,
  supplies,
  enrollmentStatus,
  enrollmentCallouts,
  signUp,
  labs,
  finalSteps,
  portalPages,
  portals,
  chat,
  chatScreen,
  themeWidgets,
  appWidgets,
  appHeadings,
  appInputs,
  appOverlays,
  chatRows,
  chatInput,
  quickAnswers,
  structuredChat,
  feedback,
  todayMeter,
  charts,
  graphInsights,
}
