/*
 * Draws every entry of GRAPHS from invented measurements, for a month, for all time and for the
 * edge cases of one point, no points and loading. A list of dates is the only input: sampleData
 * turns it into one series per measurement, determineGraphDomain derives the time range from
 * these, and Graphs hands both to each graph. The numbers come from formulas and not from chance,
 * so a given list of dates yields the same curves on every render.
 */
import { ScreenWidthProvider } from '@zelto/app/components/layout/ScreenWidth'
import SpacedStack from '@zelto/app/components/layout/SpacedStack'
import { Graph } from '@zelto/app/screens/history/graphs/Graph'
import { type DatedSeries, determineGraphDomain } from '@zelto/app/screens/history/graphs/graphDomain'
import { GraphHeader } from '@zelto/app/screens/history/graphs/GraphHeader'
import { GRAPHS } from '@zelto/app/screens/history/graphs/graphs'
import { GraphsTimeframeLabel } from '@zelto/app/screens/history/graphs/GraphsTimeframeLabel'
import { addDays, startOfDay, subMonths } from '@zelto/utils/days'
import { noop } from '@zelto/utils/noop'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * Read once when the module loads, so all dates on the page count back from the same day.
 */
const today = startOfDay(new Date())
/**
 * Oldest first, ending with the current month: for a count of 14, index 0 lies 13 months back and
 * index 13 is this month. Each date is moved to the first of its month.
 */
const lastMonths = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const day = subMonths(today, count - 1 - index)
    return new Date(day.getFullYear(), day.getMonth(), 1)
  })
/**
 * The month runs from 30 days ago to today, both included, which makes 31 dates.
 */
const DATES: Record<GraphTimeframe, Date[]> = {
  month: Array.from({ length: 31 }, (_, index) => addDays(today, index - 30)),
  all: lastMonths(14),
}

/** Values that go up and down by `swing`, and change by `trend` on the whole. On some dates there is none. */
const series = (dates: Date[], start: number, swing: number, trend: number, gap = 6) =>
  dates.flatMap((dt, index) => {
    // Two sine waves of different pace, the second at half height, keep the curve from looking
    // regular. The sum is 0 at index 0 and stays within 1.5 either way.
    const wave = Math.sin(index / 2.3) + Math.sin(index * 1.7) / 2
    // The last date has nearly the whole trend: for weight over 31 dates, -11 * 30 / 31 is about
    // -10.6. Rounding at ten times the value keeps one decimal.
    const val = Math.round((start + swing * wave + (trend * index) / dates.length) * 10) / 10
    // The empty array makes flatMap leave the date out. A gap of 6 drops the indexes 2, 8, 14, 20
    // and 26 of a month; a single date has index 0 and keeps its point.
    return index % gap === 2 ? [] : [{ dt, val }]
  })

/**
 * Yields whole levels from 2 to 4. A step of 1 gives 2, 3, 4 in turn and a step of 2 gives 2, 4,
 * 3; a multiple of 3 would give a flat line.
 */
const levels = (dates: Date[], step: number) =>
  dates.map((dt, index) => ({ dt, val: 2 + ((index * step) % 3) }))

/**
 * Both blood pressure series use the same gap and so lose the same dates, which keeps each upper
 * value paired with a lower one.
 */
const sampleData = (dates: Date[]): DatedSeries => ({
  ketones: series(dates, 0.8, 0.4, 0.6),
  weight: series(dates, 212, 0.8, -11, 9),
  bloodGlucoseMorningFasting: series(dates, 138, 9, -24, 5),
  bloodGlucoseBeforeMeal: series(dates, 124, 8, -15),
  bloodGlucoseAfterMeal: series(dates, 168, 14, -30, 4),
  bloodPressureTop: series(dates, 134, 6, -10, 5),
  bloodPressureBottom: series(dates, 84, 4, -5, 5),
  mood: levels(dates, 1),
  energy: levels(dates, 2),
  hunger: levels(dates, 4),
  cravings: levels(dates, 5),
})

const styles = StyleSheet.create({ page: { width: '100%' } })

interface Props {
  timeframe: GraphTimeframe
  /** Without it there are points for all. */
  dates?: Date[]
  isUpToDate?: boolean
}

/**
 * The default steps in for undefined only. An empty array is kept, which is how the samples
 * without points and while loading come about.
 */
const Graphs = ({ timeframe, dates = DATES[timeframe], isUpToDate = true }: Props) => {
  const data = sampleData(dates)
  // One domain is worked out from all series together and passed to each graph, so that they share
  // a time axis.
  const { x: domain } = determineGraphDomain(timeframe, data)
  return (
    <View style={styles.page}>
      <ScreenWidthProvider>
        <SpacedStack space={6}>
          {GRAPHS.map(graph => (
            <View key={graph.title.id}>
              <GraphHeader title={graph.title} unit={graph.unit} />
              <Graph {...{ graph, data, timeframe, domain, isUpToDate }} onHold={noop} />
            </View>
          ))}
        </SpacedStack>
      </ScreenWidthProvider>
    </View>
  )
}

export const charts: Page = {
  title: 'Graphs',
  largestFont: 1.4,
  samples: {
    GraphsTimeframeLabel: () => (
      <>
        <GraphsTimeframeLabel graphTimeframe="month" graphData={sampleData([])} daysOnZelto={1} />
        <GraphsTimeframeLabel graphTimeframe="all" graphData={sampleData([])} daysOnZelto={1234} />
      </>
    ),
    'GraphHeader, Graph: a finger that rests on one, or the arrow keys, show the values': () => (
      <Graphs timeframe="month" />
    ),
    'Graph, all time': () => <Graphs timeframe="all" />,
    'Graph, five years': () => <Graphs timeframe="all" dates={lastMonths(60)} />,
    'Graph with one point': () => <Graphs timeframe="month" dates={[addDays(today, -9)]} />,
    'Graph without points': () => <Graphs timeframe="month" dates={[]} />,
    'Graph, loading': () => <Graphs timeframe="all" dates={[]} isUpToDate={false} />,
  },
}
