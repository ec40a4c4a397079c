import { DATE_FORMAT_SERVER, MONTH_FORMAT_SERVER } from '@zelto/utils/dateFormats'
import { addDays, dayKey, parseDayKey, subMonths } from '@zelto/utils/days'
import type { BiomarkerInsight, GraphDataResponse, GraphPoint, GraphTimeframe } from '@zelto/wire/graphData'
import type { Subject } from '../server/Subject'
import { averageOf, type Biomarker, BIOMARKERS, type Measurement, measurementsOf } from './measurements'

type Series = Record<Biomarker, Measurement[]>

const TIMEFRAMES: Record<
  GraphTimeframe,
  {
    dt_format: string
    /** The measurements of one point have this many characters of their dates in common: the month or the day. */
    dateLength: number
    firstDay: (series: Series) => string
  }
> = {
  all: {
    dt_format: MONTH_FORMAT_SERVER,
    dateLength: 7,
    firstDay: series =>
      Object.values(series)
        .map(([first]) => first?.date)
        .sort()[0]
        ?.slice(0, 10) ?? '',
  },
  month: {
    dt_format: DATE_FORMAT_SERVER,
    dateLength: 10,
    firstDay: () => dayKey(subMonths(Date.now(), 1)),
  },
}

/** What the insights are about, with the goal range if there is one. */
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

const toPoints = (measurements: Measurement[], dateLength: number): GraphPoint[] => {
  const groups = new Map<string, Measurement[]>()
  for (const measurement of measurements) {
    const start = measurement.date.slice(0, dateLength)
    const group = groups.get(start) ?? []
    group.push(measurement)
    groups.set(start, group)
  }
  return [...groups].map(([start, group]) => ({
    // "2026-3" for the month "2026-03"
    dt: dateLength === 7 ? start.replace('-0', '-') : start,
    val: averageOf(group)!,
  }))
}

const percentWithin = ([min, max]: [number, number], measurements: Measurement[]) =>
  measurements.length
    ? Math.round(
        (100 * measurements.filter(({ value }) => value >= min && value <= max).length) / measurements.length,
      )
    : undefined

/** Compares the last seven days with the first seven of the timeframe. */
const makeInsights = (series: Series, firstDay: string): Record<string, BiomarkerInsight> => {
  const endOfBaseline = dayKey(addDays(parseDayKey(firstDay), 7))
  const startOfCurrent = dayKey(addDays(Date.now(), -6))
  return Object.fromEntries(
    Object.entries(INSIGHTS).map(([name, [biomarkers, goal]]) => {
      const measurements = biomarkers.flatMap(biomarker => series[biomarker])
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

export const graphData: Subject = {
  start: (app, { callerOf }) => {
    for (const [timeframe, { dt_format, dateLength, firstDay }] of Object.entries(TIMEFRAMES))
      app.get(`/api/v1/encompass_all_graph/${timeframe}`, async (request): Promise<GraphDataResponse> => {
        const person = callerOf(request)
        const inAll = <Value>(make: (biomarker: Biomarker) => Value) =>
          Object.fromEntries(BIOMARKERS.map(each => [each, make(each)])) as Record<Biomarker, Value>
        const all = inAll(biomarker => measurementsOf(person, biomarker))
        const start = firstDay(all)
        const series = inAll(biomarker => all[biomarker].filter(({ date }) => date >= start))
        return {
          dt_format,
          ...inAll(biomarker => toPoints(series[biomarker], dateLength)),
          insights: 'includeInsights' in (request.query as object) ? makeInsights(series, start) : undefined,
        }
      })
  },
}
