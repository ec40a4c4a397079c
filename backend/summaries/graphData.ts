import { DATE_FORMAT_SERVER, MONTH_FORMAT_SERVER } from '@zelto/utils/dateFormats'
import { addDays, dayKey, parseDayKey, subMonths } from '@zelto/utils/days'
import type { BiomarkerInsight, GraphDataResponse, GraphPoint, GraphTimeframe } from '@zelto/wire/graphData'
import type { Feature } from '../server/Feature'
import { averageOf, type Biomarker, BIOMARKERS, type Measurement, measurementsOf } from './measurements'

type MeasurementsByBiomarker = Record<Biomarker, Measurement[]>

interface Timeframe {
  /** The format of the dates in the response. */
  dt_format: string
  /** Whether a graph has one point for each month or for each day. */
  pointsPer: 'month' | 'day'
  /** Returns the date with which the timeframe begins. */
  firstDay: (measurements: MeasurementsByBiomarker) => string
}

const TIMEFRAMES: Record<GraphTimeframe, Timeframe> = {
  all: {
    dt_format: MONTH_FORMAT_SERVER,
    pointsPer: 'month',
    // The date of the first measurement of all.
    firstDay: measurements =>
      Object.values(measurements)
        .map(([first]) => first?.date)
        .sort()[0]
        ?.slice(0, 10) ?? '',
  },
  month: {
    dt_format: DATE_FORMAT_SERVER,
    pointsPer: 'day',
    firstDay: () => dayKey(subMonths(Date.now(), 1)),
  },
}

/** The insights in the response: the biomarkers that each one summarizes, and their goal range if there is one. */
const INSIGHTS: Record<string, [biomarkers: Biomarker[], goal?: [min: number, max: number]]> = {
  ketones: [['ketones'], [0.5, 3]],
  weight_lbs: [['weight_lbs']],
  blood_glucose_morning_fasting: [['blood_glucose_morning_fasting'], [70, 137]],
  blood_glucose_non_fasting: [
    ['blood_glucose_before_meal', 'blood_glucose_after_meal'],
    [70, 137],
  ],
  blood_pressure_top: [['blood_pressure_top']],
  blood_pressure_bottom: [['blood_pressure_bottom']],
}

/** Averages the measurements of each month or day. */
const toPoints = (measurements: Measurement[], pointsPer: Timeframe['pointsPer']): GraphPoint[] => {
  const startOf = ({ date }: Measurement) => date.slice(0, pointsPer === 'month' ? 7 : 10)
  const starts = [...new Set(measurements.map(startOf))]
  return starts.map(start => ({
    // The API has months such as "2026-3", not "2026-03".
    dt: pointsPer === 'month' ? start.replace('-0', '-') : start,
    val: averageOf(measurements.filter(measurement => startOf(measurement) === start))!,
  }))
}

const percentWithin = ([min, max]: [number, number], measurements: Measurement[]) =>
  measurements.length
    ? Math.round(
        (100 * measurements.filter(({ value }) => value >= min && value <= max).length) / measurements.length,
      )
    : undefined

/** Compares the last seven days with the first seven of the timeframe. */
const makeInsights = (
  measured: MeasurementsByBiomarker,
  firstDay: string,
): Record<string, BiomarkerInsight> => {
  const endOfBaseline = dayKey(addDays(parseDayKey(firstDay), 7))
  const startOfCurrent = dayKey(addDays(Date.now(), -6))
  return Object.fromEntries(
    Object.entries(INSIGHTS).map(([name, [biomarkers, goal]]) => {
      const measurements = biomarkers.flatMap(biomarker => measured[biomarker])
      const compare = (summarize: (measurements: Measurement[]) => number | undefined) => ({
        current: summarize(measurements.filter(({ date }) => date >= startOfCurrent)),
        baseline: summarize(measurements.filter(({ date }) => date < endOfBaseline)),
      })
      return [
        name,
        {
          averages: compare(averageOf),
          percentInGoalRange: goal && compare(found => percentWithin(goal, found)),
        },
      ]
    }),
  )
}

/** Returns what `create` returns for each biomarker. */
const forEachBiomarker = <Value>(create: (biomarker: Biomarker) => Value) =>
  Object.fromEntries(BIOMARKERS.map(each => [each, create(each)])) as Record<Biomarker, Value>

/** The graphs of everything that a patient has measured. */
export const graphData: Feature = {
  addRoutes: (app, { requirePerson }) => {
    for (const [timeframe, { dt_format, pointsPer, firstDay }] of Object.entries(TIMEFRAMES))
      app.get(`/api/v1/encompass_all_graph/${timeframe}`, async (request): Promise<GraphDataResponse> => {
        const person = requirePerson(request)
        const all = forEachBiomarker(biomarker => measurementsOf(person, biomarker))
        const start = firstDay(all)
        const measured = forEachBiomarker(biomarker => all[biomarker].filter(({ date }) => date >= start))
        const wantsInsights = 'includeInsights' in (request.query as object)
        return {
          dt_format,
          ...forEachBiomarker(biomarker => toPoints(measured[biomarker], pointsPer)),
          insights: wantsInsights ? makeInsights(measured, start) : undefined,
        }
      })
  },
}
