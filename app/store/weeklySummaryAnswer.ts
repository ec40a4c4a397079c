import { fieldMap } from '@zelto/utils/fieldMap'
import { readEach } from '@zelto/utils/readEach'
import {
  type WeeklyBiomarkerAnswer,
  type WeeklyInsightAnswer,
  type WeeklySummaryAnswer,
} from '@zelto/wire/weeklySummary'

const biomarkerFields = fieldMap<WeeklyBiomarkerAnswer>()({
  firstReading: 'first_reading',
  lastWeekAvg: 'last_week_avg',
  lastWeekDaily: 'last_week_daily',
  twoWeeksAgoAvg: 'two_weeks_ago_avg',
})
const baselineFields = fieldMap<NonNullable<WeeklySummaryAnswer['baseline_a1c']>>()({
  a1cBaseline: 'a1c_baseline',
  labDate: 'lab_date',
})
const estimateFields = fieldMap<NonNullable<WeeklySummaryAnswer['last_sunday_a1c_estimation']>>()({
  estimatedA1cLowerbound: 'estimated_a1c_lowerbound',
  estimatedA1cUpperbound: 'estimated_a1c_upperbound',
  recordedOn: 'recorded_on',
})
const personFields = fieldMap<NonNullable<WeeklySummaryAnswer['permanent_coach']>>()({
  photoUrl: 'photo_url',
  fullname: 'fullname',
})
const insightFields = fieldMap<WeeklyInsightAnswer>()({
  patientActionId: 'patient_action_id',
  details: 'details',
  zeltoId: 'zelto_id',
  actionContentId: 'action_content_id',
  location: 'location',
  slug: 'slug',
  substitutions: 'substitutions',
  title: 'title',
  type: 'type',
  tags: 'tags',
  createdOnUtc: 'created_on_utc',
  startDateUtc: 'start_date_utc',
  ctaLink: 'cta_link',
  ctaLabel: 'cta_label',
  iconUrl: 'icon_url',
})

/** An A1c value that lacks a field can't be shown, and counts as none. */
const completeOrNull = <Item extends object>(item: Item | null) =>
  item && Object.values(item).every(value => value != null) ? item : null

/** Converts the weekly summary from a response of the back end. What the response lacks becomes null or a default. */
export const parseWeeklySummary = (answer: WeeklySummaryAnswer) => ({
  a1cEstimationStatus: answer.a1c_estimation_status,
  baselineA1c: completeOrNull(baselineFields.readOrNull(answer.baseline_a1c)),
  bloodGlucoseMorningFasting: biomarkerFields.readOrNull(answer.blood_glucose_morning_fasting),
  daysOnZelto: answer.days_on_zelto ?? null,
  ketones: biomarkerFields.readOrNull(answer.ketones),
  lastSundayA1cEstimation: completeOrNull(estimateFields.readOrNull(answer.last_sunday_a1c_estimation)),
  permanentClinician: personFields.readOrNull(answer.permanent_clinician),
  permanentCoach: personFields.readOrNull(answer.permanent_coach),
  shouldDisplayEA1c: answer.should_display_ea1c ?? false,
  weightLbs: biomarkerFields.readOrNull(answer.weight_lbs),
  insights: readEach(answer.insights ?? [], insightFields.read).filter(
    insight => insight.startDateUtc && insight.title && insight.details,
  ),
})

export type WeeklyBiomarkerSummary = ReturnType<typeof biomarkerFields.read>
export type BaselineA1c = ReturnType<typeof baselineFields.read>
export type A1cEstimate = ReturnType<typeof estimateFields.read>
export type CareTeamPerson = ReturnType<typeof personFields.read>
export type WeeklySummaryInsight = ReturnType<typeof insightFields.read>
