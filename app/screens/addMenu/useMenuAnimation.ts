import { Animation } from '@zelto/theme/animation'
import { Sizes } from '@zelto/theme/sizes'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, useWindowDimensions } from 'react-native'
import { moveTo, springTo } from '../../components/layout/moveTo'
import { menuPlaces } from './menuPlaces'

const STAGGER_MS = 20
const CLOSED_BUTTON_OFFSET = 80
const BUTTON_OPACITY = 0.4

const animateTo = (value: Animated.Value, toValue: number) =>
  moveTo(value, toValue, Animation.ANIM_DURATION_DEFAULT)

/**
 * The animations of the menu with the readings. The menu opens as soon as it is mounted: its items move up from the bottom, one
 * after the other, and the "Close" button appears. `itemCount` has to stay the same while the menu is mounted.
 */
export const useMenuAnimation = (itemCount: number) => {
  const { height: windowHeight } = useWindowDimensions()
  const { itemHeight, places } = menuPlaces(itemCount, windowHeight)
  const [{ opacity, itemOffsets, buttonOffset, buttonScale }] = useState(() => ({
    opacity: new Animated.Value(0),
    itemOffsets: places.map(({ start }) => new Animated.Value(start)),
    buttonOffset: new Animated.Value(CLOSED_BUTTON_OFFSET),
    buttonScale: new Animated.Value(0),
  }))
  const isClosing = useRef(false)

  const open = useEffectEvent(() => {
    if (isClosing.current) return undefined
    const buttonSpring = { speed: 40, bounciness: 4 }
    const animation = Animated.parallel([
      Animated.stagger(
        STAGGER_MS,
        itemOffsets.map((offset, index) =>
          springTo(offset, places[index]!.end, { tension: 80, friction: 7 }),
        ),
      ),
      animateTo(opacity, 1),
      springTo(buttonOffset, -Sizes.ADDMENU_ITEM_MARGIN, buttonSpring),
      springTo(buttonScale, 1, buttonSpring),
    ])
    animation.start()
    return () => animation.stop()
  })
  // Runs again when the height changes, as after a rotation, and moves the items to their new places.
  useEffect(() => open(), [windowHeight])

  /** Fades the menu out, and then calls `onClosed`. Further calls do nothing. */
  const close = (onClosed: () => void) => {
    if (isClosing.current) return
    isClosing.current = true
    Animated.parallel([
      animateTo(opacity, 0),
      animateTo(buttonOffset, CLOSED_BUTTON_OFFSET),
      animateTo(buttonScale, 0),
    ]).start(onClosed)
  }

  const buttonStyle = {
    opacity: opacity.interpolate({ inputRange: [0, 1], outputRange: [0, BUTTON_OPACITY] }),
    transform: [{ translateY: buttonOffset }, { scale: buttonScale }],
  }
  return { itemHeight, itemOffsets, opacity, buttonStyle, close }
}
