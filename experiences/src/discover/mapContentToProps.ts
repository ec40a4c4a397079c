import { type ContentCardItem } from '@zelto/components/cards/ContentCardItem'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { generateThumbnailUrl } from '@zelto/utils/urls'
import { trackClickedContent } from './browsingEvents'
import { type ContentItem, type OpenContent } from './ContentItem'
import { getIcon, getTypeInfo } from './typeOfContent'

/**
 * Returns the properties of a card in the collection with the title `origin`. A press passes only the id to `open`, so the
 * host opens every type of content on the same page.
 */
export const mapContentToProps = (
  origin: string,
  item: ContentItem,
  analyticsClient: AnalyticsClient | undefined,
  open: OpenContent,
  index: number,
): ContentCardItem => ({
  title: item.title,
  description: item.previewText,
  typeInfo: getTypeInfo(item),
  typeIcon: getIcon(item.type),
  imageUrl: item.heroImage ? { uri: generateThumbnailUrl(item.heroImage) } : undefined,
  onPress: () => {
    trackClickedContent(analyticsClient, item, origin, index)
    open(item.id)
  },
})
