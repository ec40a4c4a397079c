import { ListCard } from '@zelto/components/cards/ListCard'
import { useEffect } from 'react'
import { View } from 'react-native'
import { trackViewedCollection } from './browsingEvents'
import { type CollectionProps } from './CarouselRow'
import { type ContentItem } from './ContentItem'
import { ContentList, type ListPlace } from './ContentList'
import { mapContentToProps } from './mapContentToProps'

interface Props extends CollectionProps {
  content: ContentItem[]
  /** The title of the collection. */
  category: string
  /** Where somebody was in the collections that they have looked at, by title. */
  places: Map<string, ListPlace>
}

/** All of a collection. */
export const CategoryPage = ({
  content,
  category,
  places,
  handleOpenContent,
  analyticsClient,
  isCompact,
}: Props) => {
  // Each time that it is drawn anew.
  useEffect(() => void trackViewedCollection(analyticsClient, category))
  return (
    <View style={{ flex: 1, marginRight: isCompact ? 0 : 20 }}>
      <ContentList
        key={category}
        items={content}
        renderCard={(item, index) => (
          <ListCard
            isMobile
            isCompact={isCompact}
            item={mapContentToProps(category, item, analyticsClient, handleOpenContent, index)}
          />
        )}
        place={places.get(category)}
        onPlace={place => places.set(category, place)}
      />
    </View>
  )
}
