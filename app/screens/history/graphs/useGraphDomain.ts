import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { type DatedSeries, determineGraphDomain } from './graphDomain'

/** The dates that the x axis spans. They end today, also when the page stays open over midnight. */
export const useGraphDomain = (timeframe: GraphTimeframe, data: DatedSeries) => {
  useToday()
  return determineGraphDomain(timeframe, data).x
}
