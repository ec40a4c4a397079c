import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { type DatedSeries, determineGraphDomain } from './graphDomain'

/** Returns the dates that the x axis spans. They end today, even if the page stays open over midnight. */
export const useGraphDomain = (timeframe: GraphTimeframe, data: DatedSeries) => {
  // Renders the component again at midnight.
  useToday()
  return determineGraphDomain(timeframe, data).x
}
