import { animationDuration } from '@zelto/platform/animationDuration'
import { Sizes } from '@zelto/theme/sizes'
import { noop } from '@zelto/utils/noop'
import { type RefObject } from 'react'
import { type ScrollView, type View } from 'react-native'

/** Scrolls to an element of the form, smoothly unless motion is reduced. Does nothing while one of the two isn't on show. */
export const scrollToRef = (target: RefObject<View | null>, scrollView: RefObject<ScrollView | null>) => {
  // React Native's types lack it.
  const scroller = scrollView.current as (ScrollView & { getInnerViewRef: () => View | null }) | null
  const content = scroller?.getInnerViewRef()
  if (content)
    target.current?.measureLayout(
      content,
      (_left, top) =>
        scroller?.scrollTo({ y: top - Sizes.SCROLL_BUFFER, animated: animationDuration(1) > 0 }),
      noop,
    )
}
