import { CarouselCard as Card } from '@zelto/components/cards/CarouselCard'
import { type ContentCardItem } from '@zelto/components/cards/ContentCardItem'
import { View } from 'react-native'

/** A card that keeps its distance to the one before. */
export const CarouselCard = ({ item, index }: { item: ContentCardItem; index: number }) => (
  <View style={{ marginLeft: index && 16 }}>
    <Card item={item} />
  </View>
)
