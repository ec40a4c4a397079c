import { CarouselCard as Card } from '@zelto/components/cards/CarouselCard'
import { type ContentCardItem } from '@zelto/components/cards/ContentCardItem'
import { View } from 'react-native'

/** A card in a carousel. All but the first have a margin to the card before. */
export const CarouselCard = ({ item, index }: { item: ContentCardItem; index: number }) => (
  <View style={{ marginLeft: index === 0 ? 0 : 16 }}>
    <Card item={item} />
  </View>
)
