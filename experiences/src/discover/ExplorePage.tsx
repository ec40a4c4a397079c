import { useAppeared } from '@zelto/platform/navigation'
import { FlatList, View } from 'react-native'
import { trackViewedExplorePage } from './browsingEvents'
import { CarouselRow, type CollectionProps } from './CarouselRow'
import { type ContentCollection } from './ContentItem'

const Gap = () => <View style={{ height: 32 }} />

interface Props extends CollectionProps {
  collections: ContentCollection[]
  handleSeeAllPressed: (id: string) => void
  addTopPadding?: boolean
}

/** The first tab of Discover: a carousel for each collection. */
export const ExplorePage = ({ collections, addTopPadding = false, ...row }: Props) => {
  const { analyticsClient } = row
  // Not an effect on mount, because the app mounts this page before the person opens its tab.
  useAppeared(() => void trackViewedExplorePage(analyticsClient))
  return (
    <FlatList
      data={collections}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <CarouselRow collection={item} {...row} />}
      ItemSeparatorComponent={Gap}
      // The first carousel appears sooner if the others are drawn after it.
      initialNumToRender={1}
      contentContainerStyle={{ paddingTop: addTopPadding ? 32 : 0, paddingBottom: 32 }}
    />
  )
}
