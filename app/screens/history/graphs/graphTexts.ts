import { messages } from '@zelto/translations/messages'
import { formatDate } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { type IntlShape } from 'react-intl'
import { type GraphColumn } from './graphColumns'
import { type GraphDomain } from './graphDomain'
import { GRAPH_DATES, graphPeriod } from './graphPeriod'
import { type GraphRow } from './graphs'

/** Returns functions for the texts of a graph: those in the box of a selected date, and what screen readers say. */
export const createGraphTexts = (graph: GraphRow, timeframe: GraphTimeframe, intl: IntlShape) => {
  const { title, unit, series, levels, separator = ', ' } = graph
  const translate = formatMessageCreator(intl)
  const language = textLanguage(intl)

  const describeValue = (value: number) =>
    levels ? translate(levels[Math.round(value)]) : String(graph.roundValue(value))

  const describeDate = ({ date }: GraphColumn) => formatDate(date, GRAPH_DATES[timeframe].flyout, language)

  /** "110,145" or "120/80". */
  const describeValues = ({ values }: GraphColumn) =>
    values
      .filter(value => value !== undefined)
      .map(describeValue)
      .filter(Boolean)
      .join(separator)

  /**
   * For screen readers, which would read "110,145" as one number: "Before meal 110, After meal 145". If the series of the graph have no
   * names, such as the two of blood pressure, the text is that of `describeValues`.
   */
  const describeNamedValues = (column: GraphColumn) => {
    const hasNames = series.some(({ title: seriesName }) => seriesName)
    if (!hasNames) return describeValues(column)
    return column.values
      .map((value, index) =>
        value === undefined ? '' : `${translate(series[index]!.title)} ${describeValue(value)}`.trim(),
      )
      .filter(Boolean)
      .join(', ')
  }

  /** Empty if the graph has no values, but only because the latest load has failed. */
  const describeNewest = (newest: GraphColumn | undefined, isUpToDate: boolean) => {
    if (newest) {
      const values = { value: describeNamedValues(newest), date: describeDate(newest) }
      return translate({ message: messages.graphNewestValue, values })
    }
    return isUpToDate ? translate(messages.noGraphData) : ''
  }

  /** What screen readers say about the whole graph: its title, its dates and the newest values. */
  const describeGraph = (domain: GraphDomain, newest: GraphColumn | undefined, isUpToDate: boolean) =>
    [
      [title, unit]
        .map(text => translate(text))
        .filter(Boolean)
        .join(', '),
      graphPeriod(timeframe, domain, language),
      describeNewest(newest, isUpToDate),
    ]
      .filter(Boolean)
      .join('. ')

  return { translate, language, describeDate, describeValues, describeNamedValues, describeGraph }
}

export type GraphTexts = ReturnType<typeof createGraphTexts>
