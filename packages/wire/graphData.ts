export type GraphTimeframe = 'all' | 'month'

/** `dt` is a date in the format of the answer. */
export interface GraphPoint {
  dt: string
  val: number
}

type StatValue = number | { value: number }

/** The last seven days and the first seven of the timeframe. Days without readings have no value. */
interface InsightStat {
  current?: StatValue
  baseline?: StatValue
}

export interface BiomarkerInsight {
  averages?: InsightStat
  percentInGoalRange?: InsightStat
}

/** GET /api/v1/encompass_all_graph/:timeframe?includeInsights. The points are in the order of their dates. */
export interface GraphDataResponse {
  /** "YYYY-MM-DD" for days, "YYYY-M" for months. */
  dt_format?: string
  ketones: GraphPoint[]
  weight_lbs: GraphPoint[]
  blood_glucose_after_meal: GraphPoint[]
  blood_glucose_before_meal: GraphPoint[]
  blood_glucose_morning_fasting: GraphPoint[]
  blood_pressure_bottom: GraphPoint[]
  blood_pressure_top: GraphPoint[]
  /** This one and the next three go from 1 to 4. */
  hunger: GraphPoint[]
  cravings: GraphPoint[]
  mood: GraphPoint[]
  energy: GraphPoint[]
  /** By the names of the readings. */
  insights?: Record<string, BiomarkerInsight>
}
