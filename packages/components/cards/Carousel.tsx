import { revealOnFocusProps } from '@zelto/platform/scrollIntoView'
import { type ReactElement } from 'react'
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** The width of the line around the focused card. The padding makes room for it, since the list clips what is outside. */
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

/** A row of cards that scrolls sideways. */
export const Carousel = <Item,>({ carouselItems, renderFunction, contentContainerStyle }: Props<Item>) => (
  <FlatList
    {...revealOnFocusProps}
    horizontal
    showsHorizontalScrollIndicator={false}
    data={carouselItems}
    // A phone shows two cards. The list renders the others after the first frame.
    initialNumToRender={2}
    renderItem={({ item, index }) => renderFunction(item, index)}
    style={styles.row}
    contentContainerStyle={[contentContainerStyle, styles.content]}
  />
)
