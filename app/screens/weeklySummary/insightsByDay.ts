import { formatDateHeading } from '@zelto/utils/dates'
import { parseTime } from '@zelto/utils/parseTime'
import { type WeeklySummaryInsight } from '../../store/weeklySummaryAnswer'

const MAX_INSIGHTS = 3

/** Returns the latest insights, grouped by the day on which the patient got them. The latest day comes first. */
export const insightsByDay = (insights: WeeklySummaryInsight[], language: string) => {
  const latest = [...insights]
    .sort((a, b) => b.startDateUtc.localeCompare(a.startDateUtc))
    .slice(0, MAX_INSIGHTS)
  const dayOf = ({ startDateUtc }: WeeklySummaryInsight) =>
    formatDateHeading(parseTime(startDateUtc), 'EEEE, MMMM d', language)
  return [...new Set(latest.map(dayOf))].map(day => ({
    day,
    insights: latest.filter(insight => dayOf(insight) === day),
  }))
}
