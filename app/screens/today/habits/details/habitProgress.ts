import {
  dayKey,
  eachDayOfInterval,
  eachWeekOfInterval,
  endOfWeek,
  startOfWeek,
  WEEK_STARTS_ON_MONDAY,
} from '@zelto/utils/days'
import { getCompletionStatus } from '../../../../store/completions'
import { type PatientAction, type PatientActionCompletion } from '../../../../store/patientAction'

/** How often a habit is to be done, and in which period: "day" or "week". */
export const getTarget = ({ progress, cadence, frequency }: PatientAction) =>
  progress
    ? { period: progress.period, perPeriod: progress.target?.per_period }
    : { period: cadence, perPeriod: frequency }

export interface HabitDay {
  date: Date
  completed: boolean
}

/** Returns for each day with a record, by its `dayKey`, whether the habit was completed. */
const getStatusByDay = (completions: PatientActionCompletion[] = []) => {
  const statusByDay = new Map<string, boolean>()
  for (const completion of completions) {
    const day = dayKey(new Date(completion.completedOnUtc))
    // If the back end has sent several completions for a day, the first in the list counts, as it does on Today.
    if (!statusByDay.has(day)) statusByDay.set(day, getCompletionStatus(completion))
  }
  return statusByDay
}

/** Returns the seven days that begin with this Monday. */
const getWeek = (monday: Date, statusByDay: ReturnType<typeof getStatusByDay>): HabitDay[] =>
  eachDayOfInterval({ start: monday, end: endOfWeek(monday, WEEK_STARTS_ON_MONDAY) }).map(date => ({
    date,
    completed: !!statusByDay.get(dayKey(date)),
  }))

/**
 * Returns the weeks from `start` to `end`, each with its seven days from Monday on. The first and the last week are whole, even if
 * `start` or `end` lies in their middle.
 */
export const parseActionCompletionsByWeek = (
  completions: PatientActionCompletion[] | undefined,
  start: Date,
  end: Date,
) => {
  const statusByDay = getStatusByDay(completions)
  return eachWeekOfInterval({ start, end }, WEEK_STARTS_ON_MONDAY).map(monday => getWeek(monday, statusByDay))
}

/** Whether the habit was completed on enough days of a week to reach its target. Only weekly targets can be reached. */
export const isTargetReached = (days: HabitDay[], { period, perPeriod }: ReturnType<typeof getTarget>) =>
  period === 'week' && !!perPeriod && days.filter(({ completed }) => completed).length >= perPeriod

/** Returns the days of the current week, from Monday on. */
export const getThisWeek = (completions: PatientActionCompletion[] | undefined, today: number) =>
  getWeek(startOfWeek(today, WEEK_STARTS_ON_MONDAY), getStatusByDay(completions))
