import { ListCard } from '@zelto/components/cards/ListCard'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { trackViewedCollection } from './browsingEvents'
import { type CollectionProps } from './CarouselRow'
import { type ContentItem } from './ContentItem'
import { ContentList, type ScrollPosition } from './ContentList'
import { mapContentToProps } from './mapContentToProps'

interface Props extends CollectionProps {
  content: ContentItem[]
  /** The title of the collection. */
  category: string
  /**
   * Keeps the scroll position of each collection, by its title. A parent passes its own map if the positions should outlast
   * this page.
   */
  scrollPositions?: Map<string, ScrollPosition>
}

/** The whole content of a collection, as a list. */
export const CategoryPage = ({
  content,
  category,
  scrollPositions,
  handleOpenContent,
  analyticsClient,
  isCompact,
}: Props) => {
  const [ownPositions] = useState(() => new Map<string, ScrollPosition>())
  const positions = scrollPositions ?? ownPositions

  // Without dependencies, because each render counts as a view in analytics.
  useEffect(() => void trackViewedCollection(analyticsClient, category))

  return (
    <View style={{ flex: 1, marginRight: isCompact ? 0 : 20 }}>
      <ContentList
        // Another collection needs a new list, which opens at its own position.
        key={category}
        items={content}
        renderCard={(item, index) => (
          <ListCard
            isMobile
            isCompact={isCompact}
            item={mapContentToProps(category, item, analyticsClient, handleOpenContent, index)}
          />
        )}
        initialPosition={positions.get(category)}
        onPositionChange={position => positions.set(category, position)}
      />
    </View>
  )
}
