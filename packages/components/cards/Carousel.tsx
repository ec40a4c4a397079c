import { type ReactElement } from 'react'
import { FlatList, type StyleProp, type ViewStyle } from 'react-native'

interface Props<Item> {
  carouselItems: Item[]
  renderFunction: (item: Item, index: number) => ReactElement
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** Cards side by side, to be scrolled. */
export const Carousel = <Item,>({ carouselItems, renderFunction, contentContainerStyle }: Props<Item>) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={carouselItems}
    // As many as a phone shows. The others are drawn once these stand.
    initialNumToRender={2}
    renderItem={({ item, index }) => renderFunction(item, index)}
    contentContainerStyle={contentContainerStyle}
  />
)
