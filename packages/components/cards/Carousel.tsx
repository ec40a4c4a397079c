import { revealOnFocusProps } from '@zelto/platform/scrollIntoView'
import { type ReactElement } from 'react'
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** The line around the card that has the focus. The row would cut it off. */
const FOCUS_LINE = 3

const styles = StyleSheet.create({
  row: { marginVertical: -FOCUS_LINE },
  content: { paddingVertical: FOCUS_LINE },
})

interface Props<Item> {
  carouselItems: Item[]
  renderFunction: (item: Item, index: number) => ReactElement
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** Cards side by side, to be scrolled. */
export const Carousel = <Item,>({ carouselItems, renderFunction, contentContainerStyle }: Props<Item>) => (
  <FlatList
    {...revealOnFocusProps}
    horizontal
    showsHorizontalScrollIndicator={false}
    data={carouselItems}
    // As many as a phone shows. The others are drawn once these stand.
    initialNumToRender={2}
    renderItem={({ item, index }) => renderFunction(item, index)}
    style={styles.row}
    contentContainerStyle={[contentContainerStyle, styles.content]}
  />
)
