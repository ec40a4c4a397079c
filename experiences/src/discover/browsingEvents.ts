// The analytics events of people who browse content. Nothing is logged without a client.

import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type ContentItem } from './ContentItem'

const PATH = '/discover'

export const trackViewedExplorePage = (client: AnalyticsClient | undefined) =>
  client?.logViewEvent('Explore', { screen_name: 'Discover', screen_path: PATH })

export const trackViewedCollection = (client: AnalyticsClient | undefined, title: string) =>
  client?.logViewEvent('Collection', { screen_name: title, screen_path: PATH })

/**
 * `origin` is the title of the card's collection, or of the card itself if it is in another list. `index` is its position in
 * the list, from 0.
 */
export const trackClickedContent = (
  client: AnalyticsClient | undefined,
  { id, title }: Pick<ContentItem, 'id' | 'title'>,
  origin: string,
  index: number,
) => client?.logClickEvent('Content', { screen_name: title, screen_path: id, origin, rank: index + 1 })
