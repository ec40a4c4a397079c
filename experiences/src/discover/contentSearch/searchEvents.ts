// The analytics events of the search in Discover. Nothing is logged without a client.

import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type ContentItem } from '../ContentItem'

const PATH = '/discover'
/**
 * Names the screen in the view event and the origin in clicks on results, so both carry the same
 * text.
 */
const RESULTS_PAGE = 'Discover Search Results Page'
const SEARCH_PAGE = 'Discover Search Page'

export const trackViewedResults = (
  client: AnalyticsClient | undefined,
  searchTerm: string,
  numberOfHits: number,
) =>
  client?.logViewEvent('Discover Search Results', {
    screen_name: RESULTS_PAGE,
    screen_path: PATH,
    searchTerm,
    numberOfHits,
  })

/**
 * The screen fields describe the content that was clicked. The page it was clicked on is in
 * `origin`.
 */
export const trackClickedResult = (
  client: AnalyticsClient | undefined,
  { id, title }: ContentItem,
  searchTerm: string,
) =>
  client?.logClickEvent('Search Result', {
    screen_name: title,
    screen_path: id,
    origin: RESULTS_PAGE,
    searchTerm,
  })

/**
 * `searchTerm` is the text on the button in the person's language, so one option is logged with
 * different words in different languages.
 */
export const trackClickedPopularSearch = (client: AnalyticsClient | undefined, searchTerm: string) =>
  client?.logClickEvent('Popular Search Option', {
    screen_name: SEARCH_PAGE,
    screen_path: PATH,
    origin: SEARCH_PAGE,
    searchTerm,
  })
