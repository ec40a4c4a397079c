import { dayKey, eachDayOfInterval, endOfDay, startOfDay } from '@zelto/utils/days'
import { type PatientAction, startOf } from './patientAction'

/** A span of time, as ISO texts in UTC. */
export interface ActionWindow {
  after: string
  before: string
}

/** Without an end an action goes on, but nothing is known yet of the days after today. */
const isActiveOn = (day: Date, action: PatientAction) =>
  day >= startOfDay(new Date(startOf(action))) &&
  day <= endOfDay(action.endDateUtc ? new Date(action.endDateUtc) : Date.now())

/** The ids of the actions that are active on each day of the window, by its `dayKey`: that outlasts a change of the time zone. */
export const groupActionsByDay = (actions: PatientAction[], { after, before }: ActionWindow) =>
  Object.fromEntries(
    eachDayOfInterval({ start: new Date(after), end: new Date(before) }).map(day => [
      dayKey(day),
      actions.filter(action => isActiveOn(day, action)).map(({ patientActionId }) => patientActionId),
    ]),
  )
