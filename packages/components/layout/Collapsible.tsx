import { animationDuration } from '@zelto/platform/animationDuration'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ closed: { display: 'none' }, moving: { overflow: 'hidden' } })

interface Props {
  isExpanded: boolean
  /** In milliseconds. */
  duration?: number
  /** Called each time that it has opened or closed. */
  onAnimationEnd?: () => void
  children?: ReactNode
}

/** Opens and closes around its children, which are there only until it has closed. It doesn't move when it is first shown. */
export const Collapsible = ({ isExpanded, duration = 700, onAnimationEnd, children }: Props) => {
  const [isOpen, setOpen] = useState(isExpanded)
  const [openShare] = useState(() => new Animated.Value(isExpanded ? 1 : 0))
  const [contentHeight] = useState(() => new Animated.Value(0))
  const isFirst = useRef(true)
  const finish = useEffectEvent(() => {
    setOpen(isExpanded)
    onAnimationEnd?.()
  })
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false
      return undefined
    }
    const move = Animated.timing(openShare, {
      toValue: isExpanded ? 1 : 0,
      duration: animationDuration(duration),
      useNativeDriver: false,
    })
    move.start(({ finished }) => finished && finish())
    return () => move.stop()
  }, [isExpanded, duration, openShare])

  const isMoving = isOpen !== isExpanded
  return (
    <Animated.View
      style={
        isMoving
          ? [styles.moving, { height: Animated.multiply(openShare, contentHeight) }]
          : !isExpanded && styles.closed
      }
    >
      <View onLayout={({ nativeEvent }) => contentHeight.setValue(nativeEvent.layout.height)}>
        {(isOpen || isExpanded) && children}
      </View>
    </Animated.View>
  )
}
