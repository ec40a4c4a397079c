import { dayKey } from '@zelto/utils/days'
import type { InsightAction } from '@zelto/wire/insights'
import type {
  WeeklyBiomarkerAnswer,
  WeeklyInsightAnswer,
  WeeklySummaryAnswer,
} from '@zelto/wire/weeklySummary'
import { careTeamOf } from '../carePlan/careTeam'
import { firstA1cOf } from '../labResults/firstA1cOf'
import type { Person } from '../people'
import { dateDaysAgo, datesOfPastWeek } from '../sampleDates'
import type { Feature } from '../server/Feature'
import { siteOf } from '../server/siteOf'
import { allInsightsOf } from './insights'
import { averageOf, type Biomarker, measurementsOf } from './measurements'

const makeSamples = (): Partial<Record<string, WeeklySummaryAnswer>> => ({
  'reversal@example.com': {
    a1c_estimation_status: 'normal',
    // The last of the lab results from before the treatment.
    baseline_a1c: { a1c_baseline: 8.1, lab_date: dateDaysAgo(440) },
    last_sunday_a1c_estimation: {
      estimated_a1c_lowerbound: 6.1,
      estimated_a1c_upperbound: 6.6,
      estimated_a1c: 6.3,
      recorded_on: datesOfPastWeek(1)[6]!,
    },
  },
  'spanish@example.com': { a1c_estimation_status: 'low_confidence' },
})

/**
 * A person's A1c: the one from before the treatment, and the estimate of the last week. Only some sample accounts have an estimate.
 * Others may have lab results with a first A1c.
 */
export const a1cSummaryOf = (person: Person): WeeklySummaryAnswer => ({
  a1c_estimation_status: 'no_estimate',
  baseline_a1c: firstA1cOf(person),
  ...makeSamples()[person.sampleEmail],
})

/** The averages of one biomarker in the last two weeks. Null if the person has never measured it. */
const summarize = (person: Person, biomarker: Biomarker): WeeklyBiomarkerAnswer | null => {
  const measurements = measurementsOf(person, biomarker)
  const averageOn = (...days: string[]) =>
    averageOf(measurements.filter(({ date }) => days.includes(date.slice(0, 10)))) ?? null
  const lastWeek = datesOfPastWeek(1)
  return measurements.length
    ? {
        first_reading: measurements[0]!.value,
        last_week_avg: averageOn(...lastWeek),
        last_week_daily: lastWeek.map(date => ({ date, value: averageOn(date) })),
        two_weeks_ago_avg: averageOn(...datesOfPastWeek(2)),
      }
    : null
}

const toWeeklyInsight = (insight: InsightAction, { zeltoId }: Person): WeeklyInsightAnswer => ({
  patient_action_id: insight.patientActionId,
  zelto_id: zeltoId,
  action_content_id: insight.actionContentId!,
  slug: insight.actionContentId!,
  location: insight.location!,
  type: insight.type!,
  tags: [],
  title: insight.title!,
  details: insight.details!,
  substitutions: {},
  created_on_utc: insight.createdOnUtc!,
  start_date_utc: insight.startDateUtc!,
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
          .filter(({ startDateUtc }) => lastWeek.includes(dayKey(Date.parse(startDateUtc!))))
          .map(insight => toWeeklyInsight(insight, person)),
        ...a1cSummaryOf(person),
      }
    })
  },
}
