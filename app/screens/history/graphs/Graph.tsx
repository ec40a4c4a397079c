import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { formatDate } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { useContext } from 'react'
import { useIntl } from 'react-intl'
import { Chart } from '../../../components/charts/Chart'
import { ChartLegend, type LegendEntry } from '../../../components/charts/ChartLegend'
import { ScreenWidthContext } from '../../../components/layout/ScreenWidth'
import { chartPoints, type GraphColumn, graphColumns, pairBloodPressure, valueDomain } from './graphColumns'
import { countColumns, type DatedSeries, type GraphDomain } from './graphDomain'
import { GRAPH_DATES, graphPeriod } from './graphPeriod'
import { type GraphRow } from './graphs'
import { NoGraphData } from './NoGraphData'

const GRAPH_WIDTH_HEIGHT_RATIO = 0.6
const SCATTER_GRAPH_AXIS_Y_WIDTH = 55

interface Props {
  graph: GraphRow
  data: DatedSeries
  timeframe: GraphTimeframe
  domain: GraphDomain
  /** The newest load has succeeded, so what is missing wasn't logged. */
  isUpToDate: boolean
  onHold: (isHeld: boolean) => void
}

export const Graph = ({ graph, data, timeframe, domain, isUpToDate, onHold }: Props) => {
  const { title, unit, mark, series, isRange, goals, goalRange, y, levels, separator = ', ' } = graph
  const width = useContext(ScreenWidthContext)
  const intl = useIntl()
  const language = textLanguage(intl)
  const textOf: (message?: ZeltoIntlMessage) => string = formatMessageCreator(intl)
  const dates = GRAPH_DATES[timeframe]

  // What is older would lie over the labels of the y axis.
  const lists = series.map(({ name }) => (data[name] ?? []).filter(({ dt }) => dt >= domain[0]))
  const columns = isRange ? pairBloodPressure(lists) : graphColumns(lists)
  const hasData = lists[graph.needsAllSeries ? 'every' : 'some'](points => points.length > 0)

  /** With their names it is a text for screen readers, which would read "110,145" as one number. */
  const valuesText = ({ values }: GraphColumn, hasNames = false) =>
    values
      .map((value, index) => {
        if (value === undefined) return ''
        const text = levels ? textOf(levels[Math.round(value)]) : String(graph.roundValue(value))
        return hasNames ? `${textOf(series[index]!.title)} ${text}`.trim() : text
      })
      .filter(Boolean)
      .join(hasNames && series[0]!.title ? ', ' : separator)
  const dateText = ({ date }: GraphColumn) => formatDate(date, dates.flyout, language)

  const newest = columns.at(-1)
  const label = [
    [title, unit].map(textOf).filter(Boolean).join(', '),
    graphPeriod(timeframe, domain, language),
    newest
      ? textOf({
          message: messages.graphNewestValue,
          values: { value: valuesText(newest, true), date: dateText(newest) },
        })
      : isUpToDate && textOf(messages.noGraphData),
  ]
    .filter(Boolean)
    .join('. ')

  const legend: LegendEntry[] = series
    .filter(each => each.title)
    .map(each => ({ label: textOf(each.title), color: Colors[each.color], isSquare: mark === 'line' }))
  if (goalRange) legend.push({ label: textOf(goalRange), color: Colors.hydrogenGreen500 })

  return (
    <Chart
      label={label}
      frame={{
        width,
        height: width * GRAPH_WIDTH_HEIGHT_RATIO,
        x: {
          domain,
          format: date => formatDate(date, dates.tick, language),
          columns: countColumns(timeframe, domain),
          hasBars: mark === 'bars',
        },
        y: {
          domain: valueDomain(graph, columns),
          padding: y.padding,
          ticks: levels || !columns.length ? y.emptyTicks : undefined,
          format: levels && (value => textOf(levels[value])),
          labelSize: graph.levelSize,
        },
        ...(levels && { left: SCATTER_GRAPH_AXIS_Y_WIDTH, right: Space[6] }),
      }}
      series={(isRange ? series.slice(0, 1) : series)
        .map(({ color, selectedColor }, index) => ({
          mark,
          color: Colors[color],
          selectedColor: selectedColor && Colors[selectedColor],
          points: chartPoints(columns, index, isRange),
        }))
        .reverse()}
      goals={goals}
      stops={
        levels
          ? []
          : columns.map(column => ({
              date: column.date,
              texts: () => ({ valueText: valuesText(column), dateText: dateText(column) }),
              spokenText: () => `${valuesText(column, true)}, ${dateText(column)}`,
            }))
      }
      onHold={onHold}
      legend={legend.length > 0 && <ChartLegend entries={legend} />}
      cover={isUpToDate && !hasData && <NoGraphData />}
    />
  )
}
