import { animationDuration } from '@zelto/platform/animationDuration'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  closed: { display: 'none' },
  // `overflow` would cut off the shadows of cards at the sides, so it gets room for them there.
  moving: { overflow: 'hidden', marginHorizontal: -16, paddingHorizontal: 16 },
})

interface Props {
  isExpanded: boolean
  /** How long it takes to open or close, in milliseconds. */
  duration?: number
  /** Called each time the content has opened or closed completely. */
  onAnimationEnd?: () => void
  children?: ReactNode
}

/**
 * Opens and closes its children by an animation of their height, but not when it first appears. While it is closed, the
 * children aren't mounted.
 */
export const Collapsible = ({ isExpanded, duration = 700, onAnimationEnd, children }: Props) => {
  const [phase, setPhase] = useState<'open' | 'opening' | 'closed' | 'closing'>(
    isExpanded ? 'open' : 'closed',
  )
  const isOpenOrOpening = phase === 'open' || phase === 'opening'
  if (isOpenOrOpening !== isExpanded) setPhase(isExpanded ? 'opening' : 'closing')
  const isMoving = phase === 'opening' || phase === 'closing'

  const [openShare] = useState(() => new Animated.Value(isExpanded ? 1 : 0))
  const [contentHeight] = useState(() => new Animated.Value(0))
  const finish = useEffectEvent(() => {
    setPhase(isExpanded ? 'open' : 'closed')
    onAnimationEnd?.()
  })
  useEffect(() => {
    if (!isMoving) return undefined
    const animation = Animated.timing(openShare, {
      toValue: isExpanded ? 1 : 0,
      duration: animationDuration(duration),
      useNativeDriver: false,
    })
    animation.start(({ finished }) => finished && finish())
    return () => animation.stop()
  }, [isMoving, isExpanded, openShare, duration])

  const movingStyle = [styles.moving, { height: Animated.multiply(openShare, contentHeight) }]
  return (
    <Animated.View style={isMoving ? movingStyle : phase === 'closed' && styles.closed}>
      <View onLayout={({ nativeEvent }) => contentHeight.setValue(nativeEvent.layout.height)}>
        {phase !== 'closed' && children}
      </View>
    </Animated.View>
  )
}
