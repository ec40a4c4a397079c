import { ListCard as Card } from '@zelto/components/cards/ListCard'
import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type ReactElement } from 'react'
import { trackClickedContent } from './browsingEvents'
import { type ContentItem, type OpenContent } from './ContentItem'
import { getIcon, getTypeInfo } from './typeOfContent'

interface Props {
  item: ContentItem
  /** Its place in the list, from 0. */
  index: number
  isCompact?: boolean
  onOpenContent: OpenContent
  analyticsClient?: AnalyticsClient
  /** Stands after the kind of content. */
  cardFeedback?: ReactElement
}

/** The card of every list that mixes kinds of content. It opens them by their type. */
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
