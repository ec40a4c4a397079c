import { messages } from '@zelto/translations/messages'
import { formatDate } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { type GraphDomain } from './graphDomain'

/** The date formats (date-fns) for the x axis and for the box of a selected date, and the text about the whole period. */
export const GRAPH_DATES = {
  all: { tick: "MMM ''yy", flyout: "MMM ''yy", averages: messages.monthlyAverages },
  month: { tick: 'M/d', flyout: 'MMM do', averages: messages.dailyAverages },
} satisfies Record<GraphTimeframe, object>

/** Returns a text such as "Daily Avgs from Jun 3rd – Jul 3rd". */
export const graphPeriod = (timeframe: GraphTimeframe, domain: GraphDomain, language: string) => {
  const { flyout, averages } = GRAPH_DATES[timeframe]
  // With these spaces, a line can't break within a date.
  const [start, end] = domain.map(date => formatDate(date, flyout, language).replaceAll(' ', '\u00a0'))
  return intlFormatMessage(averages, { start, end })
}
