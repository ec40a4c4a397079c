import { messages } from '@zelto/translations/messages'
import { isOnReversal } from '../../store/plans'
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
import { HABITS_SECTION } from './usePage'
import { type TodayFlags } from './useTodayFlags'

/** What decides which sections a patient sees. */
interface Conditions extends TodayFlags {
  plan: string | null | undefined
}

/** Goals and their tasks belong to the reversal plan. Patients without a plan count as being on it. */
const hasGoals = ({ plan, isPhasesDisabled }: Conditions) => !isPhasesDisabled && isOnReversal(plan)

const hasHabits = ({ hideUnusedFeatures }: Conditions) => !hideUnusedFeatures

interface PatientSection extends Section {
  /** Whether a patient sees the section. By default everybody does. */
  isShownFor?: (conditions: Conditions) => boolean
}

/** The sections of Today, from top to bottom. */
const SECTIONS: PatientSection[] = [
  { name: 'greeting', Section: Greeting },
  { name: 'meter', Section: MeterRow },
  { name: 'spanishCallout', Section: SpanishCallout },
  { name: 'pairingCallout', Section: PairingCallout },
  {
    name: 'actionCards',
    Section: SanityActions,
    isAwaited: true,
    errorTitle: messages.actionCardListErrorTitle,
  },
  { name: 'goal', Section: GoalView, isAwaited: true, isShownFor: hasGoals },
  { name: 'goalTask', Section: GoalTaskListView, isAwaited: true, isShownFor: hasGoals },
  {
    name: 'insights',
    Section: TodaysInsight,
    isAwaited: true,
    isShownFor: flags => flags.isZeltoInsightsUIEnabled,
  },
  { name: 'note', Section: CreatePersonalNoteContainer, isShownFor: flags => flags.isPersonalNotesEnabled },
  { name: 'biomarkers', Section: TDFBiomarkers, isAwaited: true, errorTitle: messages.biomarkersNotLoaded },
  {
    name: HABITS_SECTION,
    Section: ActionList,
    errorTitle: messages.habitsNotLoaded,
    isDeferred: true,
    isShownFor: hasHabits,
  },
  { name: 'activity', Section: ViewDailyHistory, isDeferred: true, isShownFor: hasHabits },
]

/** The sections that a patient sees under these conditions. */
export const getSections = (conditions: Conditions) =>
  SECTIONS.filter(({ isShownFor }) => !isShownFor || isShownFor(conditions))
