import { Animation } from '@zelto/theme/animation'
import { Sizes } from '@zelto/theme/sizes'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { moveTo, springTo } from '../../components/layout/moveTo'

const STAGGER_MS = 20
const CLOSED_BUTTON_OFFSET = 80
const BUTTON_OPACITY = 0.4

const fade = (value: Animated.Value, toValue: number) =>
  moveTo(value, toValue, Animation.ANIM_DURATION_DEFAULT)

/** Opens the menu when it is mounted: the items come up one after the other. */
export const useMenuMovement = (places: { start: number; end: number }[]) => {
  const [{ opacity, items, buttonOffset, buttonScale }] = useState(() => ({
    opacity: new Animated.Value(0),
    items: places.map(({ start }) => new Animated.Value(start)),
    buttonOffset: new Animated.Value(CLOSED_BUTTON_OFFSET),
    buttonScale: new Animated.Value(0),
  }))

  const isClosing = useRef(false)
  /** Calls `then` once the menu is out of sight. Only the first call counts. */
  const close = (then: () => void) => {
    if (isClosing.current) return
    isClosing.current = true
    Animated.parallel([
      fade(opacity, 0),
      fade(buttonOffset, CLOSED_BUTTON_OFFSET),
      fade(buttonScale, 0),
    ]).start(then)
  }

  const open = useEffectEvent(() => {
    const config = { speed: 40, bounciness: 4 }
    const opening = Animated.parallel([
      Animated.stagger(
        STAGGER_MS,
        places.map(({ end }, index) => springTo(items[index]!, end, { tension: 80, friction: 7 })),
      ),
      fade(opacity, 1),
      springTo(buttonOffset, -Sizes.ADDMENU_ITEM_MARGIN, config),
      springTo(buttonScale, 1, config),
    ])
    opening.start()
    return () => opening.stop()
  })
  // All places change with the height of the window.
  const lowest = places[0]?.end
  useEffect(() => open(), [lowest])

  const button = {
    opacity: opacity.interpolate({ inputRange: [0, 1], outputRange: [0, BUTTON_OPACITY] }),
    transform: [{ translateY: buttonOffset }, { scale: buttonScale }],
  }
  return { opacity, items, button, close }
}
