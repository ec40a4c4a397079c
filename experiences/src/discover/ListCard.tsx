import { ListCard as Card } from '@zelto/components/cards/ListCard'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type ReactElement } from 'react'
import { trackClickedContent } from './browsingEvents'
import { type ContentItem, type OpenContent } from './ContentItem'
import { getIcon, getTypeInfo } from './typeOfContent'

interface Props {
  item: ContentItem
  /** The position in the list, from 0. */
  index: number
  isCompact?: boolean
  onOpenContent: OpenContent
  analyticsClient?: AnalyticsClient
  /** A button for feedback, which follows the type of the content. */
  cardFeedback?: ReactElement
}

/** A card in a list with several types of content: the search, the bookmarks and the assistant. */
export const ListCard = ({ item, index, isCompact, onOpenContent, analyticsClient, cardFeedback }: Props) => {
  const { id, type, title, previewText, heroImage, servingSize, carbs, protein, subType, coachName } = item
  return (
    <Card
      isMobile
      isCompact={isCompact}
      cardFeedback={cardFeedback}
      item={{
        title,
        description: previewText,
        typeInfo: getTypeInfo(item),
        typeIcon: getIcon(type),
        imageUrl: heroImage ? { uri: heroImage } : undefined,
        servingSize,
        carbs,
        protein,
        subType,
        coachName,
        onPress: () => {
          trackClickedContent(analyticsClient, item, title, index)
          onOpenContent(id, type, title)
        },
      }}
    />
  )
}
