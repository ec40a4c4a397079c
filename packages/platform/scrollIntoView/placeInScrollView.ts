import { type HostInstance, Keyboard, type ScrollView } from 'react-native'
import { shouldAnimate } from '../animationDuration/shouldAnimate'

type ScrollViewInstance = HostInstance & ScrollView

const isVerticalScrollView = (view: HostInstance): view is ScrollViewInstance => {
  // React Native adds the methods of `ScrollView` to its native view (`ScrollView.js`), and to no other view.
  if (!('getScrollResponder' in view)) return false
  // The responder is the component itself, but React Native's types don't say that it has properties.
  const { props } = (view as ScrollViewInstance).getScrollResponder() as unknown as ScrollView
  return !props.horizontal
}

const findScrollView = (view: HostInstance) => {
  let parent = view.parentElement as HostInstance | null
  while (parent && !isVerticalScrollView(parent)) parent = parent.parentElement as HostInstance | null
  return parent
}

/**
 * Measures where a view is within the scroll view around it. Only for phones. Returns undefined if the view isn't in a vertical
 * scroll view.
 */
export const placeInScrollView = (view: HostInstance) => {
  const scrollView = findScrollView(view)
  if (!scrollView) return undefined
  const frame = scrollView.getBoundingClientRect()
  const rect = view.getBoundingClientRect()
  // Without a keyboard there are no metrics. If the person prefers cross-fade transitions, iOS reports 0 in place of the keyboard's
  // position (KeyboardAvoidingView.js of React Native).
  const keyboardTop = Keyboard.metrics()?.screenY || frame.bottom
  return {
    /** The distances from the top of the scroll view to the top and to the bottom of the view. */
    top: rect.top - frame.top,
    bottom: rect.bottom - frame.top,
    /** The height of the part of the scroll view that is above the keyboard. */
    visibleHeight: Math.min(frame.bottom, keyboardTop) - frame.top,
    scrollBy: (distance: number) =>
      scrollView.scrollTo({ y: scrollView.scrollTop + distance, animated: shouldAnimate() }),
  }
}
