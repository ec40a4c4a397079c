/*
 * Chooses the captions for the earlier and the later value of an insight. For 'all' both are fixed
 * translated texts; otherwise the first is a range of dates, worked out at each call. The
 * `language` argument affects only those dates, as the other texts come from intlFormatMessage.
 */
import { messages } from '@zelto/translations/messages'
import { formatDate } from '@zelto/utils/dates'
import { addDays } from '@zelto/utils/days'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { startOfPastMonth } from '../graphs/graphDomain'

/** What the two values of an insight are called: "JUN 3 – JUN 10" and "LAST 7D". */
export const getHelperText = (timeframe: GraphTimeframe, language: string) => {
  if (timeframe === 'all')
    return {
      start: intlFormatMessage(messages.insightHelperTextAtStart),
      end: intlFormatMessage(messages.insightHelperTextLast7DAllTime),
    }
  const start = startOfPastMonth()
  return {
    start: [start, addDays(start, 7)]
      .map(date => formatDate(date, 'MMM d', language))
      .join(' – ')
      .toUpperCase(),
    end: intlFormatMessage(messages.insightHelperTextLast7D),
  }
}
