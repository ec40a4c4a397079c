import { hasNativeDriver } from '@zelto/platform/name'
import { useLoadableSource } from '@zelto/platform/pictureSource'
import { useEffect, useState } from 'react'
import { Animated, type ImageProps, type ImageSourcePropType } from 'react-native'

const FADE_MS = 500

interface Props extends Omit<ImageProps, 'source'> {
  source?: ImageSourcePropType
  /** The image is invisible until then. Set it in `onLoad`. */
  isLoaded: boolean
}

/** An image that fades in once it has loaded. */
export const FadingImage = ({ source, isLoaded, style, ...imageProps }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const loadableSource = useLoadableSource(source)
  useEffect(() => {
    if (!isLoaded) return undefined
    const fade = Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: hasNativeDriver })
    fade.start()
    return () => fade.stop()
  }, [isLoaded, opacity])
  return <Animated.Image {...imageProps} source={loadableSource} style={[style, { opacity }]} />
}
