import { dayKey, eachDayOfInterval, endOfDay, startOfDay } from '@zelto/utils/days'
import { type PatientAction, getStartTime } from './patientAction'

/** The time for which actions are loaded, as ISO texts in UTC. */
export interface ActionWindow {
  after: string
  before: string
}

/** An action without an end is active until today: nobody knows yet whether it will still be on a later day. */
const isActiveOn = (day: Date, action: PatientAction) =>
  day >= startOfDay(new Date(getStartTime(action))) &&
  day <= endOfDay(action.endDateUtc ? new Date(action.endDateUtc) : Date.now())

/**
 * The ids of the actions that are active on each day of the window. The keys are those of `dayKey`, which stay right when the
 * phone gets into another time zone.
 */
export const groupActionsByDay = (actions: PatientAction[], { after, before }: ActionWindow) =>
  Object.fromEntries(
    eachDayOfInterval({ start: new Date(after), end: new Date(before) }).map(day => [
      dayKey(day),
      actions.filter(action => isActiveOn(day, action)).map(({ patientActionId }) => patientActionId),
    ]),
  )
