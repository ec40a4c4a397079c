import { messages } from '@zelto/translations/messages'
import { isOnPlan, isOnReversal } from '../../store/plans'
import { SanityActions } from './actionCards/SanityActions'
import { TDFBiomarkers } from './biomarkers/TDFBiomarkers'
import { GoalTaskListView } from './goal/GoalTaskListView'
import { GoalView } from './goal/GoalView'
import { Greeting } from './Greeting'
import { ActionList } from './habits/ActionList'
import { ViewDailyHistory } from './habits/ViewDailyHistory'
import { TodaysInsight } from './insights/TodaysInsight'
import { MeterRow } from './meter/MeterRow'
import { CreatePersonalNoteContainer } from './notes/CreatePersonalNoteContainer'
import { type Section } from './PageSection'
import { PairingCallout } from './PairingCallout'
import { SpanishCallout } from './SpanishCallout'
import { type TodayFlags } from './useTodayFlags'

/** What decides which sections the page has. */
interface Page extends TodayFlags {
  plan: string | null | undefined
}

/** The diabetes-management plans have no goals. */
const hasPhases = ({ plan, isPhasesDisabled }: Page) =>
  !isPhasesDisabled && (!isOnPlan(plan) || isOnReversal(plan))

const hasHabits = ({ hideUnusedFeatures }: Page) => !hideUnusedFeatures

interface PatientSection extends Section {
  /** Without it the section is always there. */
  isOnPage?: (page: Page) => boolean
}

/** The sections of Today, from top to bottom. */
const SECTIONS: PatientSection[] = [
  { name: 'greeting', Section: Greeting },
  { name: 'meter', Section: MeterRow },
  { name: 'spanishCallout', Section: SpanishCallout },
  { name: 'pairingCallout', Section: PairingCallout },
  { name: 'actionCards', Section: SanityActions, loads: true, notLoaded: messages.actionCardListErrorTitle },
  { name: 'goal', Section: GoalView, loads: true, isOnPage: hasPhases },
  { name: 'goalTask', Section: GoalTaskListView, loads: true, isOnPage: hasPhases },
  {
    name: 'insights',
    Section: TodaysInsight,
    loads: true,
    isOnPage: page => page.isZeltoInsightsUIEnabled,
  },
  { name: 'note', Section: CreatePersonalNoteContainer, isOnPage: page => page.isPersonalNotesEnabled },
  { name: 'biomarkers', Section: TDFBiomarkers, loads: true, notLoaded: messages.biomarkersNotLoaded },
  {
    name: 'habits',
    Section: ActionList,
    notLoaded: messages.habitsNotLoaded,
    isFarDown: true,
    isOnPage: hasHabits,
  },
  { name: 'activity', Section: ViewDailyHistory, isFarDown: true, isOnPage: hasHabits },
]

export const sectionsOf = (page: Page) => SECTIONS.filter(({ isOnPage }) => isOnPage?.(page) ?? true)
