import { ListCard } from '@zelto/components/cards/ListCard'
import { useEffect, useState } from 'react'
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
  /** Where somebody was in the collections that they have looked at, by title. Without it the page keeps its own. */
  places?: Map<string, ListPlace>
}

/** All of a collection. */
export const CategoryPage = ({
  content,
  category,
  places: given,
  handleOpenContent,
  analyticsClient,
  isCompact,
}: Props) => {
  const [own] = useState(() => new Map<string, ListPlace>())
  const places = given ?? own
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
