import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { formatDate } from '@zelto/utils/dates'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { useContext } from 'react'
import { useIntl } from 'react-intl'
import { Chart } from '../../../components/charts/Chart'
import { ChartLegend, type LegendEntry } from '../../../components/charts/ChartLegend'
import { ScreenWidthContext } from '../../../components/layout/ScreenWidth'
import { chartPoints, graphColumns, pairBloodPressure, valueDomain } from './graphColumns'
import { countColumns, type DatedSeries, type GraphDomain } from './graphDomain'
import { GRAPH_DATES } from './graphPeriod'
import { type GraphRow } from './graphs'
import { createGraphTexts } from './graphTexts'
import { NoGraphData } from './NoGraphData'

const GRAPH_WIDTH_HEIGHT_RATIO = 0.6
/** Space for the words of `levels` beside the chart. */
const SCATTER_GRAPH_AXIS_Y_WIDTH = 55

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
  const { mark, series, isRange, goalRange, y, levels } = graph
  const width = useContext(ScreenWidthContext)
  const texts = createGraphTexts(graph, timeframe, useIntl())

  // Older points would be drawn over the labels of the y axis.
  const pointsOfSeries = series.map(({ name }) => (data[name] ?? []).filter(({ dt }) => dt >= domain[0]))
  const columns = isRange ? pairBloodPressure(pointsOfSeries) : graphColumns(pointsOfSeries)
  const hasPoints = (points: unknown[]) => points.length > 0
  const hasData = graph.needsAllSeries ? pointsOfSeries.every(hasPoints) : pointsOfSeries.some(hasPoints)

  // A range is drawn as one series, whose bars begin at the values of the other one. Earlier series lie above later ones.
  const drawnSeries = [...(isRange ? series.slice(0, 1) : series)].reverse()
  const legend: LegendEntry[] = series
    .filter(({ title }) => title)
    .map(({ title, color }) => ({
      label: texts.translate(title),
      color: Colors[color],
      isSquare: mark === 'line',
    }))
  if (goalRange) legend.push({ label: texts.translate(goalRange), color: Colors.hydrogenGreen500 })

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
          hasBars: mark === 'bars',
        },
        y: {
          domain: valueDomain(graph, columns),
          padding: y.padding,
          ticks: levels || !columns.length ? y.emptyTicks : undefined,
          format: levels && (value => texts.translate(levels[value])),
          labelSize: graph.levelSize,
        },
        ...(levels && { left: SCATTER_GRAPH_AXIS_Y_WIDTH, right: Space[6] }),
      }}
      series={drawnSeries.map(each => ({
        mark,
        color: Colors[each.color],
        selectedColor: each.selectedColor && Colors[each.selectedColor],
        points: chartPoints(columns, series.indexOf(each), isRange),
      }))}
      goals={graph.goals}
      // People can't select dates in a graph with levels.
      stops={(levels ? [] : columns).map(column => ({
        date: column.date,
        texts: () => ({ valueText: texts.describeValues(column), dateText: texts.describeDate(column) }),
        spokenText: () => `${texts.describeNamedValues(column)}, ${texts.describeDate(column)}`,
      }))}
      onHold={onHold}
      legend={legend.length > 0 && <ChartLegend entries={legend} />}
      cover={isUpToDate && !hasData && <NoGraphData />}
    />
  )
}
