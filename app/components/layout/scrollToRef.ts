import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { Sizes } from '@zelto/theme/sizes'
import { type RefObject } from 'react'
import { type ScrollView, type View } from 'react-native'
import { measureTop } from './measureTop'

/** Scrolls to an element, smoothly unless motion is reduced. Does nothing while one of the two isn't on show. */
export const scrollToRef = (target: RefObject<View | null>, scrollView: RefObject<ScrollView | null>) =>
  measureTop(target, scrollView, top =>
    scrollView.current?.scrollTo({ y: top - Sizes.SCROLL_BUFFER, animated: shouldAnimate() }),
  )
