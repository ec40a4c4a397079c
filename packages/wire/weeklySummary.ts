/** Glucose in mg/dl, ketones in mmol/L, weight in pounds. */
export interface WeeklyBiomarkerAnswer {
  /** The patient's first value in the programme. */
  first_reading: number | null
  last_week_avg: number | null
  /** From Monday to Sunday; `date` is a day ("2024-05-01"). */
  last_week_daily: { date: string | null; value: number | null }[]
  two_weeks_ago_avg: number | null
}

export interface WeeklyInsightAnswer {
  patient_action_id: string
  details: string
  zelto_id: string
  action_content_id: string
  location: string
  slug: string
  substitutions: unknown
  title: string
  type: string
  tags: unknown
  created_on_utc: string
  start_date_utc: string
  cta_link: string | null
  cta_label: string | null
  icon_url: string | null
}

interface Person {
  photo_url: string | null
  fullname: string
}

/** Whether there is an estimate of the A1c, or why there is none. */
export type AnalysisStatus =
  | 'normal'
  | 'no_estimate'
  | 'low_confidence'
  | 'invalid_base_A1c'
  | 'below_program_days_threshold'

/** GET /api/v1/weekly_summary. A1c values are in percent, dates are days. */
export interface WeeklySummaryAnswer {
  a1c_estimation_status?: AnalysisStatus
  baseline_a1c?: { a1c_baseline: number; lab_date: string } | null
  blood_glucose_morning_fasting?: WeeklyBiomarkerAnswer | null
  ketones?: WeeklyBiomarkerAnswer | null
  weight_lbs?: WeeklyBiomarkerAnswer | null
  days_on_zelto?: number | null
  last_sunday_a1c_estimation?: {
    estimated_a1c_lowerbound: number
    estimated_a1c_upperbound: number
    estimated_a1c: number
    recorded_on: string
  } | null
  permanent_clinician?: Person | null
  permanent_coach?: Person | null
  should_display_ea1c?: boolean
  insights?: WeeklyInsightAnswer[] | null
}
