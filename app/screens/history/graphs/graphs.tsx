import { type ColorName } from '@zelto/theme/colors'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { roundToTenth } from '@zelto/utils/numbers'
import { GLUCOSE_DIABETIC_THRESHOLD_LOWER } from '@zelto/utils/readingThresholds'
import { type GraphDataResponse, type GraphTimeframe } from '@zelto/wire/graphData'
import { type ReactNode } from 'react'
import {
  BloodPressureInsights,
  FastingGlucoseInsights,
  KetoneInsights,
  NonFastingGlucoseInsights,
  WeightInsights,
} from '../insights/readingInsights'
import { type DatedSeries } from './graphDomain'

/** Values that are drawn in one colour. */
interface SeriesRow {
  /** The name of the data in the store. */
  name: Exclude<keyof DatedSeries, 'insights'>
  color: ColorName
  /** The colour of the point that a person has selected. */
  selectedColor?: ColorName
  /** Draws squares in place of dots. The second of two series has them, for people who don't see the colours. */
  isSquare?: boolean
  /** The name of the series in the legend. */
  title?: MessageDescriptor
}

/** A graph of the history. */
export interface GraphRow {
  title: MessageDescriptor
  unit?: MessageDescriptor
  isOnlyForReversal?: boolean
  /**
   * How the values are drawn:
   *
   * - `bars`: as bars from 0
   * - `ranges`: as bars between two series, from the value of the second one up to that of the first
   * - `line`: as dots with a line between them
   * - `levels`: as dots. The y axis has words in place of numbers
   */
  kind: 'bars' | 'ranges' | 'line' | 'levels'
  /** Texts list the values in this order. */
  series: SeriesRow[]
  /** Values that are marked by a dotted line. */
  goals?: number[]
  /** What the legend says about the goals. */
  goalRange?: { message: MessageDescriptor; values: { min: string; max: string } }
  y: {
    /** The free space below and above the values, in pixels. */
    padding: [below: number, above: number]
    /** The values that the axis spans, and those with a label: for `levels` always, for other graphs only while there is no data. */
    fixedAxis: { domain: [number, number]; ticks: number[] }
  }
  /** The words for the values from 0 to 4, if the graph's kind is `levels`. People can't select the values of such a graph. */
  levels?: (MessageDescriptor | undefined)[]
  /** The font size of the levels. */
  levelSize?: number
  roundValue: (value: number) => number
  /** The text between two values of the same date. By default ", ". */
  separator?: string
  insights?: (data: GraphDataResponse['insights'], timeframe: GraphTimeframe) => ReactNode
}

const GLUCOSE_DIABETIC_THRESHOLD_UPPER = 137
const KETONES_NUTRITIONAL_KETOSIS_MIN = 0.5
const KETONES_NUTRITIONAL_KETOSIS_MAX = 3

const GRAPH_LABEL_FONT_SIZE_SMALL = 12

/** What both graphs of glucose have in common. */
const glucoseGraph = {
  goals: [GLUCOSE_DIABETIC_THRESHOLD_LOWER, GLUCOSE_DIABETIC_THRESHOLD_UPPER],
  goalRange: {
    message: messages.graphGoalRange,
    values: {
      min: String(GLUCOSE_DIABETIC_THRESHOLD_LOWER),
      max: String(GLUCOSE_DIABETIC_THRESHOLD_UPPER),
    },
  },
  y: { padding: [20, 20], fixedAxis: { domain: [50, 300], ticks: [100, 150, 200, 250, 300, 350] } },
} satisfies Partial<GraphRow>

/** For graphs of what patients say about their day in the daily log. */
const dailyLogGraph = {
  kind: 'levels',
  isOnlyForReversal: true,
  roundValue: Math.round,
  y: { padding: [0, 20], fixedAxis: { domain: [0, 4], ticks: [1, 2, 3, 4] } },
} satisfies Partial<GraphRow>

/** The graphs of a page, from top to bottom. */
export const GRAPHS: GraphRow[] = [
  {
    title: messages.ketones,
    unit: messages['mmol/L'],
    isOnlyForReversal: true,
    kind: 'bars',
    series: [{ name: 'ketones', color: 'oxygenBlue500', selectedColor: 'oxygenBlue300' }],
    goals: [KETONES_NUTRITIONAL_KETOSIS_MIN],
    goalRange: {
      message: messages.nutritionalKetosisRange,
      values: {
        min: String(KETONES_NUTRITIONAL_KETOSIS_MIN),
        max: KETONES_NUTRITIONAL_KETOSIS_MAX.toFixed(1),
      },
    },
    y: { padding: [0, 10], fixedAxis: { domain: [0, 4], ticks: [0, 1, 2, 3, 4, 5] } },
    roundValue: roundToTenth,
    insights: (data, timeframe) => <KetoneInsights data={data?.ketones} graphTimeframe={timeframe} />,
  },
  {
    title: messages.weight,
    unit: messages.lbs,
    kind: 'line',
    series: [{ name: 'weight', color: 'phosphorousOrange500', selectedColor: 'phosphorousOrange300' }],
    y: { padding: [50, 50], fixedAxis: { domain: [150, 300], ticks: [100, 150, 200, 250, 300, 350] } },
    roundValue: roundToTenth,
    insights: (data, timeframe) => <WeightInsights data={data?.weight_lbs} graphTimeframe={timeframe} />,
  },
  {
    title: messages.fastingGlucose,
    unit: messages['mg/dl'],
    kind: 'line',
    series: [{ name: 'bloodGlucoseMorningFasting', color: 'ironRed500', selectedColor: 'ironRed300' }],
    ...glucoseGraph,
    roundValue: roundToTenth,
    insights: (data, timeframe) => (
      <FastingGlucoseInsights data={data?.blood_glucose_morning_fasting} graphTimeframe={timeframe} />
    ),
  },
  {
    title: messages.nonFastingGlucose,
    unit: messages['mg/dl'],
    kind: 'line',
    series: [
      {
        name: 'bloodGlucoseBeforeMeal',
        color: 'ironRed900',
        selectedColor: 'ironRed500',
        title: messages.glucoseReadingTypeBeforeMeal,
      },
      {
        name: 'bloodGlucoseAfterMeal',
        color: 'ironRed500',
        selectedColor: 'ironRed300',
        isSquare: true,
        title: messages.glucoseReadingTypeAfterMeal,
      },
    ],
    ...glucoseGraph,
    roundValue: Math.round,
    separator: ',',
    insights: (data, timeframe) => (
      <NonFastingGlucoseInsights data={data?.blood_glucose_non_fasting} graphTimeframe={timeframe} />
    ),
  },
  {
    title: messages.bloodPressure,
    unit: messages['mm Hg'],
    kind: 'ranges',
    series: [
      { name: 'bloodPressureTop', color: 'nitrogenPurple500', selectedColor: 'nitrogenPurple300' },
      { name: 'bloodPressureBottom', color: 'nitrogenPurple500' },
    ],
    y: { padding: [40, 40], fixedAxis: { domain: [50, 250], ticks: [50, 100, 150, 200, 250, 300] } },
    roundValue: Math.ceil,
    separator: '/',
    insights: (data, timeframe) => (
      <BloodPressureInsights
        data={{
          bloodPressureTop: data?.blood_pressure_top,
          bloodPressureBottom: data?.blood_pressure_bottom,
        }}
        graphTimeframe={timeframe}
      />
    ),
  },
  {
    title: messages.moodAndEnergy,
    ...dailyLogGraph,
    series: [
      { name: 'mood', color: 'phosphorousOrange500', title: messages.mood },
      { name: 'energy', color: 'magnesiumPink500', isSquare: true, title: messages.energy },
    ],
    levels: [undefined, messages.bad, messages.okay, messages.good, messages.great],
  },
  {
    title: messages.hungerAndCravings,
    ...dailyLogGraph,
    series: [
      { name: 'hunger', color: 'nitrogenPurple500', title: messages.hunger },
      { name: 'cravings', color: 'hydrogenGreen300', isSquare: true, title: messages.cravings },
    ],
    levels: [undefined, messages.graphNone, messages.graphSeldom, messages.often, messages.always],
    levelSize: GRAPH_LABEL_FONT_SIZE_SMALL,
  },
]
