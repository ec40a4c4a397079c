import { dayKey } from '@zelto/utils/days'
import type {
  WeeklyBiomarkerAnswer,
  WeeklyInsightAnswer,
  WeeklySummaryAnswer,
} from '@zelto/wire/weeklySummary'
import { careTeamOf } from '../carePlan/careTeam'
import type { Person } from '../people'
import { datesOfPastWeek } from '../sampleDates'
import type { Feature } from '../server/Feature'
import { siteOf } from '../server/siteOf'
import { a1cSummaryOf } from './a1cSummaryOf'
import { allInsightsOf, type Insight } from './insights'
import { averageOf, type Biomarker, measurementsOf } from './measurements'

/** The averages of one biomarker in the last two weeks. Null if the person has never measured it. */
const summarize = (person: Person, biomarker: Biomarker): WeeklyBiomarkerAnswer | null => {
  const measurements = measurementsOf(person, biomarker)
  const [first] = measurements
  if (!first) return null
  const averageOn = (...days: string[]) =>
    averageOf(measurements.filter(({ date }) => days.includes(date.slice(0, 10)))) ?? null
  const lastWeek = datesOfPastWeek(1)
  return {
    first_reading: first.value,
    last_week_avg: averageOn(...lastWeek),
    last_week_daily: lastWeek.map(date => ({ date, value: averageOn(date) })),
    two_weeks_ago_avg: averageOn(...datesOfPastWeek(2)),
  }
}

/** Converts an insight to the form of the weekly summary. The app reads the same insights with GraphQL, too. */
const toWeeklyInsight = (insight: Insight, { zeltoId }: Person): WeeklyInsightAnswer => ({
  patient_action_id: insight.patientActionId,
  zelto_id: zeltoId,
  action_content_id: insight.actionContentId,
  slug: insight.actionContentId,
  location: insight.location,
  type: insight.type,
  tags: [],
  title: insight.title,
  details: insight.details,
  substitutions: {},
  created_on_utc: insight.createdOnUtc,
  start_date_utc: insight.startDateUtc,
  cta_link: insight.ctaLink,
  cta_label: insight.ctaLabel,
  icon_url: insight.iconUrl,
})

/** What a patient has achieved in the last complete week. */
export const weeklySummary: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get('/api/v1/weekly_summary', async (request): Promise<WeeklySummaryAnswer> => {
      const person = requirePerson(request)
      const { permanent_coach, permanent_clinician } = careTeamOf(person, siteOf(request))
      const lastWeek = datesOfPastWeek(1)
      return {
        should_display_ea1c: true,
        days_on_zelto: person.profile?.daysOnZelto,
        blood_glucose_morning_fasting: summarize(person, 'blood_glucose_morning_fasting'),
        ketones: summarize(person, 'ketones'),
        weight_lbs: summarize(person, 'weight_lbs'),
        permanent_coach,
        permanent_clinician,
        insights: allInsightsOf(person)
          .filter(({ startDateUtc }) => lastWeek.includes(dayKey(Date.parse(startDateUtc))))
          .map(insight => toWeeklyInsight(insight, person)),
        ...a1cSummaryOf(person),
      }
    })
  },
}
