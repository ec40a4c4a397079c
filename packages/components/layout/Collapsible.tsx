import { animationDuration } from '@zelto/platform/animationDuration'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ closed: { display: 'none' }, moving: { overflow: 'hidden' } })

interface Props {
  isExpanded: boolean
  /** How long it takes to open or close, in milliseconds. */
  duration?: number
  /** Called each time that it has opened or closed. */
  onAnimationEnd?: () => void
  children?: ReactNode
}

/** Opens and closes around its children, which are gone while it is closed. It doesn't move when it is first shown. */
export const Collapsible = ({ isExpanded, duration = 700, onAnimationEnd, children }: Props) => {
  const [move, setMove] = useState({ opens: isExpanded, isRunning: false })
  if (move.opens !== isExpanded) setMove({ opens: isExpanded, isRunning: true })
  const [openShare] = useState(() => new Animated.Value(isExpanded ? 1 : 0))
  const [contentHeight] = useState(() => new Animated.Value(0))
  const isFirst = useRef(true)
  const finish = useEffectEvent(() => {
    setMove({ opens: isExpanded, isRunning: false })
    onAnimationEnd?.()
  })
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false
      return undefined
    }
    const animation = Animated.timing(openShare, {
      toValue: isExpanded ? 1 : 0,
      duration: animationDuration(duration),
      useNativeDriver: false,
    })
    animation.start(({ finished }) => finished && finish())
    return () => animation.stop()
  }, [isExpanded, openShare, duration])

  return (
    <Animated.View
      style={
        move.isRunning
          ? [styles.moving, { height: Animated.multiply(openShare, contentHeight) }]
          : !isExpanded && styles.closed
      }
    >
      <View onLayout={({ nativeEvent }) => contentHeight.setValue(nativeEvent.layout.height)}>
        {(isExpanded || move.isRunning) && children}
      </View>
    </Animated.View>
  )
}
