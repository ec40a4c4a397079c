import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { memo, useEffect, useState } from 'react'
import { Animated, View, type ViewStyle } from 'react-native'
import { useMessageText } from '../text/useMessageText'

const FADE_MS = 800

/** A grey area. If it has children, it is an invisible frame around these. */
export interface SkeletonBlock extends ViewStyle {
  children?: SkeletonBlock[]
}

const Block = ({ children, ...style }: SkeletonBlock) => (
  <View style={[!children && { backgroundColor: primitives.color.carbonGray200 }, style]}>
    {children?.map((child, index) => (
      <Block key={index} {...child} />
    ))}
  </View>
)

/** An opacity that fades out and in, over and over. With the phone's setting for reduced motion, it stays at 1. */
const useShimmer = () => {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const duration = animationDuration(FADE_MS)
    if (!duration) return
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: hasNativeDriver })
    const shimmer = Animated.loop(Animated.sequence([fade(0.4), fade(1)]))
    shimmer.start()
    return () => shimmer.stop()
  }, [opacity])
  return opacity
}

/**
 * Grey areas in place of content that is being loaded. `layout` says how large they are. The component is memoized, since what
 * surrounds it renders often while it loads.
 */
export const SkeletonPlaceholder = memo(({ layout }: { layout: SkeletonBlock }) => (
  <Animated.View
    accessible
    role="progressbar"
    aria-busy
    aria-label={useMessageText(messages.loading)}
    style={{ opacity: useShimmer() }}
  >
    <Block {...layout} />
  </Animated.View>
))
