import { LegendList, type LegendListRef } from '@legendapp/list/react-native'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { type ComponentProps, type ReactElement, useRef } from 'react'
import { type ContentItem } from './ContentItem'

/** How far a list is scrolled. */
export interface ScrollPosition {
  /** The id of the first visible item. */
  key: string
  /** The height of that item's part that is scrolled out of view. */
  offset: number
}

interface Props extends Pick<
  ComponentProps<typeof LegendList>,
  'ListHeaderComponent' | 'ListFooterComponent' | 'refreshControl'
> {
  items: ContentItem[]
  renderCard: (item: ContentItem, index: number) => ReactElement
  /**
   * Where the list is scrolled to when it opens. By default it opens at the top, and so it does if the item has disappeared.
   */
  initialPosition?: ScrollPosition
  /** Called while the person scrolls. */
  onPositionChange?: (position: ScrollPosition) => void
}

/** A long list of cards. Only the cards near the visible part are mounted. */
export const ContentList = ({
  items,
  renderCard,
  initialPosition,
  onPositionChange,
  ...listProps
}: Props) => {
  const list = useRef<LegendListRef>(null)
  const initialIndex = items.findIndex(({ id }) => id === initialPosition?.key)

  const reportPosition = () => {
    // The list has no method that only returns its position. This one could also keep the first visible item in its place, but
    // doesn't with `hold: false`.
    const position = list.current?.anchorVisibleContent({ hold: false })
    if (position) onPositionChange?.(position)
  }
  return (
    <LegendList
      {...scrollBehavior()}
      {...listProps}
      ref={list}
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => renderCard(item, index)}
      // The list draws its cards again when this value changes.
      extraData={renderCard}
      initialScrollIndex={
        initialIndex < 0 ? undefined : { index: initialIndex, viewOffset: -initialPosition!.offset }
      }
      onScroll={onPositionChange && reportPosition}
      estimatedItemSize={100}
      recycleItems={false}
      showsVerticalScrollIndicator={false}
      // In a browser, people can scroll a focused list with the keyboard.
      tabIndex={0}
      style={{ flex: 1 }}
    />
  )
}
