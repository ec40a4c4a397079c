import { animationDuration } from '@zelto/platform/animationDuration'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Animated } from 'react-native'

interface Props {
  minHeight?: number
  maxHeight?: number
  /** Called once the content is fully shown. */
  completionCallback?: () => void
  children?: ReactNode
}

/** Makes room for its children when it is first shown, and fades them in. */
export const AnimatedHeight = ({ minHeight = 100, maxHeight = 100, completionCallback, children }: Props) => {
  const [height] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(0))
  const onComplete = useEffectEvent(() => completionCallback?.())
  useEffect(() => {
    const move = (value: Animated.Value, duration: number) =>
      Animated.timing(value, { toValue: 1, duration: animationDuration(duration), useNativeDriver: false })
    const opening = Animated.stagger(animationDuration(100), [move(height, 400), move(opacity, 300)])
    opening.start(({ finished }) => finished && onComplete())
    return () => opening.stop()
  }, [height, opacity])
  return (
    <Animated.View
      style={{
        width: '100%',
        minHeight: Animated.multiply(height, minHeight),
        maxHeight: Animated.multiply(height, maxHeight),
        opacity,
      }}
    >
      {children}
    </Animated.View>
  )
}
