import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { isSameDay, startOfWeek } from '@zelto/utils/days'
import { BIOMARKER_ACTIONS_ORDER } from '../../../readings/biomarkerActions'
import { type QueuedReading } from '../../../readings/QueuedReading'
import { type PatientAction } from '../../../store/patientAction'
import { shouldFilterBiomarker } from '../../../store/plans'

/** The actions that have a tile, in the order of the tiles. A type that the app doesn't know comes first. */
export const shownActions = (actions: PatientAction[], plan: string | null | undefined) =>
  actions
    .filter(({ frequency, type }) => (frequency ?? 0) > 0 && shouldFilterBiomarker(type, plan))
    .sort((a, b) => BIOMARKER_ACTIONS_ORDER.indexOf(a.type) - BIOMARKER_ACTIONS_ORDER.indexOf(b.type))

const isInPeriod = (cadence: PatientAction['cadence'], time: Date, now: number) => {
  if (cadence === 'day') return isSameDay(time, now)
  return cadence !== 'week' || +startOfWeek(time) === +startOfWeek(now)
}

/** How many readings count for today or for this week, in the time zone of the device. */
export const countReadings = ({ cadence, completions = [] }: PatientAction, now = Date.now()) =>
  completions.filter(({ completedOnUtc }) => isInPeriod(cadence, new Date(completedOnUtc), now)).length

/** Whether a patient still has to take this reading today. Those of today that aren't sent yet count, too. */
export const isDueToday = (action: PatientAction, now: number, unsent: number) => {
  const wanted = action.frequency ?? 0
  const wantedToday = action.cadence === 'day' ? wanted : 1
  const takenToday = countReadings({ ...action, cadence: 'day' }, now) + unsent
  return takenToday < wantedToday && countReadings(action, now) < wanted
}

/** The readings that could not be sent, first those of the kinds that have an action. */
export const failedReadings = (
  errors: Record<Biomarker, QueuedReading[]>,
  actions: Pick<PatientAction, 'type'>[],
) => {
  const kinds = Object.keys(errors) as Biomarker[]
  const hasAction = (kind: Biomarker) => actions.some(({ type }) => type === kind)
  return [...kinds.filter(hasAction), ...kinds.filter(kind => !hasAction(kind))].flatMap(kind => errors[kind])
}
