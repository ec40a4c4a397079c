import { noop } from '@zelto/utils/noop'
import { type RefObject } from 'react'
import { type ScrollView, type View } from 'react-native'

/** Measures how far below the start of the scrolled content an element is, unless one of the two isn't on show. */
export const measureTop = (
  target: RefObject<View | null>,
  scrollView: RefObject<ScrollView | null>,
  onMeasured: (top: number) => void,
) => {
  // React Native's types lack `getInnerViewRef`.
  const scroller = scrollView.current as (ScrollView & { getInnerViewRef: () => View | null }) | null
  const content = scroller?.getInnerViewRef()
  if (content) target.current?.measureLayout(content, (_left, top) => onMeasured(top), noop)
}
