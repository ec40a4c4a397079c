import { slice } from '../slice'

export interface WeeklyBiomarkerSummary {
  firstReading: unknown
  lastWeekAvg: number | null
  lastWeekDaily: unknown[]
  twoWeeksAgoAvg: number | null
}

interface Person {
  photoUrl: string | null
  fullname: string
}

export interface WeeklySummarySliceState {
  a1cEstimationStatus?: string
  baselineA1c: { a1cBaseline: number; labDate: string } | null
  bloodGlucoseMorningFasting: WeeklyBiomarkerSummary | null
  daysOnZelto: number | null
  error: string
  isLoading: boolean
  ketones: WeeklyBiomarkerSummary | null
  lastSundayA1cEstimation: {
    estimatedA1cLowerbound: number
    estimatedA1cUpperbound: number
    estimatedA1c: number
    recordedOn: string
  } | null
  permanentClinician: Person | null
  permanentCoach: Person | null
  shouldDisplayEA1c: boolean
  weightLbs: WeeklyBiomarkerSummary | null
  insights: Record<string, unknown>[]
}

export const initialState: WeeklySummarySliceState = {
  baselineA1c: null,
  bloodGlucoseMorningFasting: null,
  daysOnZelto: null,
  error: '',
  isLoading: false,
  ketones: null,
  lastSundayA1cEstimation: null,
  permanentClinician: null,
  permanentCoach: null,
  shouldDisplayEA1c: true,
  weightLbs: null,
  insights: [],
}

export const weeklySummary = slice(initialState)
