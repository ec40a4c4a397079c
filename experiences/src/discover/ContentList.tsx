import { LegendList, type LegendListRef } from '@legendapp/list/react-native'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { type ComponentProps, type ReactElement, useRef } from 'react'
import { type ContentItem } from './ContentItem'

/** The first card in view, and how much of it lies above the list. */
export interface ListPlace {
  key: string
  offset: number
}

interface Props extends Pick<
  ComponentProps<typeof LegendList>,
  'ListHeaderComponent' | 'ListFooterComponent' | 'refreshControl'
> {
  items: ContentItem[]
  renderCard: (item: ContentItem, index: number) => ReactElement
  /** Where the list begins. Without it, at its top. */
  place?: ListPlace
  onPlace?: (place: ListPlace) => void
}

/** A long list of cards. Only those near the window are drawn. */
export const ContentList = ({ items, renderCard, place, onPlace, ...list }: Props) => {
  const ref = useRef<LegendListRef>(null)
  const index = items.findIndex(({ id }) => id === place?.key)
  const tellPlace = () => {
    const inView = ref.current?.anchorVisibleContent({ hold: false })
    if (inView) onPlace?.(inView)
  }
  return (
    <LegendList
      {...scrollBehavior()}
      {...list}
      ref={ref}
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index: position }) => renderCard(item, position)}
      extraData={renderCard}
      initialScrollIndex={index < 0 ? undefined : { index, viewOffset: -place!.offset }}
      onScroll={onPlace && tellPlace}
      estimatedItemSize={100}
      recycleItems={false}
      showsVerticalScrollIndicator={false}
      // The keyboard can scroll it.
      tabIndex={0}
      style={{ flex: 1 }}
    />
  )
}
