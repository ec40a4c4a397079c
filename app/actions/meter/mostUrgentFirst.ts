import { parseTime } from '@zelto/utils/parseTime'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'

const HOUR_MS = 60 * 60_000

const timeOf = ({ occurred_on }: SafetyFeedbackItem) => +parseTime(occurred_on)
const isAboutKetones = ({ key }: SafetyFeedbackItem) => /ketones/.test(key)

/**
 * Sorts guidance about readings by the time of the reading, the latest first. Readings of about the same time, in steps of an
 * hour before the latest one, are sorted by their kind: ketones are often measured right after low glucose, which is more
 * urgent.
 */
export const mostUrgentFirst = (guidance: SafetyFeedbackItem[]) => {
  const latestTime = Math.max(...guidance.map(timeOf))
  const hoursBeforeLatest = (item: SafetyFeedbackItem) => Math.floor((latestTime - timeOf(item)) / HOUR_MS)
  return [...guidance].sort(
    (a, b) =>
      hoursBeforeLatest(a) - hoursBeforeLatest(b) || Number(isAboutKetones(a)) - Number(isAboutKetones(b)),
  )
}
