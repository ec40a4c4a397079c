import { revealOnFocusProps } from '@zelto/platform/scrollIntoView'
import { type ReactElement } from 'react'
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/**
 * How far the shadow of the cards is visible. The list clips what is outside of it, so it is larger by this room, and overlaps
 * what is above and below.
 */
const SHADOW = { top: 12, bottom: 26 }

const styles = StyleSheet.create({
  row: { marginTop: -SHADOW.top, marginBottom: -SHADOW.bottom },
  content: { paddingTop: SHADOW.top, paddingBottom: SHADOW.bottom },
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
