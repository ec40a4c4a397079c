import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { formatDate } from '@zelto/utils/dates'
import { formatMessageCreator, textLanguage } from '@zelto/utils/messages'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { useContext } from 'react'
import { useIntl } from 'react-intl'
import { Chart, type ChartSeries } from '../../../components/charts/Chart'
import { type ChartFrame } from '../../../components/charts/chartLayout'
import { ChartLegend } from '../../../components/charts/ChartLegend'
import { ScreenWidthContext } from '../../../components/layout/ScreenWidth'
import { type GraphColumn, graphColumns, pairBloodPressure } from './graphColumns'
import { determineBarColumnWidth, type GraphDomain } from './graphDomain'
import { GRAPH_DATES, graphPeriod } from './graphPeriod'
import { type DatedSeries, type GraphRow } from './graphs'
import { NoGraphData } from './NoGraphData'

const HEIGHT_RATIO = 0.6
const DOT_SIZE = 5
const LINE_DOT_SIZE = 4
const BAR_GAP = 4
/** So that the dot of today isn't cut off. */
const PADDING_RIGHT = 8
const LEVELS_LEFT = 55
/** Without it the least change of a weight would fill the graph. */
const LEAST_SPAN = 4

const isNumber = (value: number | undefined) => value !== undefined

const oneDecimal = (value: number) => Math.round(value * 10) / 10

/** The range of the values, including the goals. Bars begin at 0. */
const valueDomain = ({ mark, goals = [], levels, y }: GraphRow, columns: GraphColumn[]): [number, number] => {
  if (!columns.length || levels) return y.emptyDomain
  const values = [...goals, ...columns.flatMap(column => column.values.filter(isNumber))]
  const [low, high] = [Math.min(...values), Math.max(...values)]
  if (mark === 'bars') return [0, high]
  const missing = Math.max(0, LEAST_SPAN - (high - low)) / 2
  return [low - missing, high + missing]
}

const chartSeries = ({ mark, series }: GraphRow, columns: GraphColumn[], barWidth: number): ChartSeries[] => {
  const sizes = { bars: barWidth, ranges: barWidth, line: LINE_DOT_SIZE, dots: DOT_SIZE }
  const drawn = mark === 'ranges' ? series.slice(0, 1) : series
  return drawn.map(({ color, selectedColor }, index) => ({
    mark: mark === 'ranges' ? 'bars' : mark,
    color: Colors[color],
    selectedColor: selectedColor && Colors[selectedColor],
    size: sizes[mark],
    points: columns.flatMap(({ date, values }) => {
      const value = values[index]
      return value === undefined ? [] : [{ date, value, from: mark === 'ranges' ? values[1] : 0 }]
    }),
  }))
}

interface Props {
  graph: GraphRow
  data: DatedSeries
  timeframe: GraphTimeframe
  domain: GraphDomain
  isFetching: boolean
  onHold: (isHeld: boolean) => void
}

export const Graph = ({ graph, data, timeframe, domain, isFetching, onHold }: Props) => {
  const { title, unit, mark, series, goals, goalRange, y, levels, levelSize, separator } = graph
  const width = useContext(ScreenWidthContext)
  const intl = useIntl()
  const language = textLanguage(intl)
  const textOf = (message?: ZeltoIntlMessage) => formatMessageCreator(intl)(message)
  const dates = GRAPH_DATES[timeframe]

  const lists = series.map(({ name }) => data[name])
  const columns = mark === 'ranges' ? pairBloodPressure(lists) : graphColumns(lists)
  const hasPoints = (list: unknown[] | null) => !!list?.length
  const hasData = graph.needsAllSeries ? lists.every(hasPoints) : lists.some(hasPoints)

  const barWidth = determineBarColumnWidth(timeframe, domain, width)
  const barPadding = barWidth / 2 + BAR_GAP
  const frame: ChartFrame = {
    width,
    height: width * HEIGHT_RATIO,
    x: {
      domain,
      padding: mark === 'bars' || mark === 'ranges' ? [barPadding, barPadding] : [0, PADDING_RIGHT],
      format: date => formatDate(date, dates.tick, language),
    },
    y: {
      domain: valueDomain(graph, columns),
      padding: y.padding,
      ticks: levels || !columns.length ? y.emptyTicks : undefined,
      format: value => (levels ? textOf(levels[value]) : String(value)),
    },
    yLabelSize: levelSize,
    ...(levels && { left: LEVELS_LEFT, right: Space[6] }),
  }

  const valueText = (value: number) =>
    levels ? textOf(levels[Math.round(value)]) : String((graph.roundValue ?? oneDecimal)(value))
  const stops = columns.map(({ date, values }) => ({
    date,
    value: values.filter(isNumber).map(valueText).join(separator),
    dateText: formatDate(date, dates.flyout, language),
  }))
  const newest = () => {
    const column = columns.at(-1)
    if (!column) return textOf(messages.noGraphData)
    const named = series.flatMap(({ title: name }, index) => {
      const value = column.values[index]
      return name && value !== undefined ? [`${textOf(name)} ${valueText(value)}`] : []
    })
    const { value, dateText: date } = stops.at(-1)!
    return textOf({
      message: messages.graphNewestValue,
      values: { value: named.length ? named.join(', ') : value, date },
    })
  }

  const entries = series.flatMap(({ title: name, color }) =>
    name ? [{ label: textOf(name), color: Colors[color], isSquare: mark === 'line' }] : [],
  )
  if (goalRange) entries.push({ label: textOf(goalRange), color: Colors.hydrogenGreen500, isSquare: false })

  return (
    <Chart
      frame={frame}
      series={chartSeries(graph, columns, barWidth).reverse()}
      goals={goals}
      stops={levels ? [] : stops}
      label={[
        [textOf(title), textOf(unit)].filter(Boolean).join(', '),
        graphPeriod(timeframe, domain, language),
        newest(),
      ].join('. ')}
      onHold={onHold}
      legend={entries.length > 0 && <ChartLegend entries={entries} />}
      cover={!isFetching && !hasData && <NoGraphData />}
    />
  )
}
