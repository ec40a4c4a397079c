import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { layout } from '@zelto/tokens/base/layout'
import { formatDate } from '@zelto/utils/dates'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { useContext } from 'react'
import { useIntl } from 'react-intl'
import { Chart } from '../../../components/charts/Chart'
import { ChartLegend, type LegendEntry } from '../../../components/charts/ChartLegend'
import { ScreenWidthContext } from '../../../components/layout/ScreenWidth'
import { chartSeries, MARKS } from './chartSeries'
import { graphColumns, hasGraphData, valueAxis } from './graphColumns'
import { countColumns, type DatedSeries, type GraphDomain } from './graphDomain'
import { GRAPH_DATES } from './graphPeriod'
import { type GraphRow } from './graphs'
import { createGraphTexts, type GraphTexts } from './graphTexts'
import { NoGraphData } from './NoGraphData'

/** What the page shows on both sides of a graph: the ground beside its card, and the card's border. */
const SPACE_BESIDE_GRAPH = 2 * (Sizes.GUTTER_SIZE_LARGE + layout.cardBorderThickness)
const GRAPH_WIDTH_HEIGHT_RATIO = 0.6
/** Space for the words beside a chart of levels. */
const SCATTER_GRAPH_AXIS_Y_WIDTH = 55

/** Returns the legend of a graph: the series that have a name, and the goals. Most graphs have only one series, without a name. */
const legendEntries = ({ series, goalRange }: GraphRow, translate: GraphTexts['translate']) => {
  const entries: LegendEntry[] = series
    .filter(({ title }) => title)
    .map(({ title, color, isSquare }) => ({
      label: translate(title),
      color: Colors[color],
      isSquare,
    }))
  if (goalRange) entries.push({ label: translate(goalRange), color: Colors.hydrogenGreen500 })
  return entries
}

interface Props {
  graph: GraphRow
  data: DatedSeries
  timeframe: GraphTimeframe
  domain: GraphDomain
  /** Whether the latest load has succeeded. Only then an empty graph means that nothing was measured. */
  isUpToDate: boolean
  /** Called when a finger begins and ends to select dates. */
  onHold: (isHeld: boolean) => void
}

/** One graph of the history, as its row in `GRAPHS` describes it. */
export const Graph = ({ graph, data, timeframe, domain, isUpToDate, onHold }: Props) => {
  const { kind, series, y, levels } = graph
  const width = useContext(ScreenWidthContext) - SPACE_BESIDE_GRAPH
  const texts = createGraphTexts(graph, timeframe, useIntl())

  // Older points would be drawn over the labels of the y axis.
  const pointsOfSeries = series.map(({ name }) => (data[name] ?? []).filter(({ dt }) => dt >= domain[0]))
  const columns = graphColumns(graph, pointsOfSeries)
  const legend = legendEntries(graph, texts.translate)
  return (
    <Chart
      label={texts.describeGraph(domain, columns.at(-1), isUpToDate)}
      frame={{
        width,
        height: width * GRAPH_WIDTH_HEIGHT_RATIO,
        x: {
          domain,
          format: date => formatDate(date, GRAPH_DATES[timeframe].tick, texts.language),
          columns: countColumns(timeframe, domain),
          hasBars: MARKS[kind] === 'bars',
        },
        y: {
          ...valueAxis(graph, columns),
          padding: y.padding,
          format: levels && (value => texts.translate(levels[value])),
          labelSize: graph.levelSize,
        },
        ...(levels && { left: SCATTER_GRAPH_AXIS_Y_WIDTH, right: Space[6] }),
      }}
      series={chartSeries(graph, columns)}
      goals={graph.goals}
      // People can't select dates in a graph with levels.
      stops={(levels ? [] : columns).map(column => ({
        date: column.date,
        texts: () => ({ valueText: texts.describeValues(column), dateText: texts.describeDate(column) }),
        spokenText: () => `${texts.describeNamedValues(column)}, ${texts.describeDate(column)}`,
      }))}
      onHold={onHold}
      legend={legend.length > 0 && <ChartLegend entries={legend} />}
      cover={isUpToDate && !hasGraphData(graph, pointsOfSeries) && <NoGraphData />}
    />
  )
}
