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

/** How often a habit is to be done, and in which period. */
export const getTarget = ({ progress, cadence, frequency }: PatientAction) =>
  progress
    ? { period: progress.period, perPeriod: progress.target?.per_period }
    : { period: cadence, perPeriod: frequency }

export interface HabitDay {
  date: Date
  completed: boolean
}

/** The weeks that overlap a span of time, each with its seven days from Monday on. */
export const parseActionCompletionsByWeek = (
  completions: PatientActionCompletion[] = [],
  start: Date,
  end: Date,
): HabitDay[][] => {
  const statuses = new Map<string, boolean>()
  for (const completion of completions) {
    const key = dayKey(new Date(completion.completedOnUtc))
    // The first one of a day counts.
    if (!statuses.has(key)) statuses.set(key, getCompletionStatus(completion))
  }
  return eachWeekOfInterval({ start, end }, WEEK_STARTS_ON_MONDAY).map(monday =>
    eachDayOfInterval({ start: monday, end: endOfWeek(monday, WEEK_STARTS_ON_MONDAY) }).map(date => ({
      date,
      completed: !!statuses.get(dayKey(date)),
    })),
  )
}

/** Whether enough days of a week were completed for a weekly target. */
export const isTargetReached = (days: HabitDay[], { period, perPeriod }: ReturnType<typeof getTarget>) =>
  period === 'week' && !!perPeriod && days.filter(({ completed }) => completed).length >= perPeriod

export const parseThisWeek = (completions: PatientActionCompletion[] | undefined, today: number) => {
  const monday = startOfWeek(today, WEEK_STARTS_ON_MONDAY)
  return parseActionCompletionsByWeek(completions, monday, monday)[0]!
}
