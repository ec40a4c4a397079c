import { hasNativeDriver } from '@zelto/platform/name'
import { useLoadableSource } from '@zelto/platform/pictureSource'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { useEffect, useState } from 'react'
import {
  Animated,
  type DimensionValue,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native'
import { useTheme } from '../styled'

const FADE_MS = 500
const THUMBNAIL_BLUR = 2

const styles = StyleSheet.create({
  frame: { maxWidth: '100%', overflow: 'hidden' },
  full: { width: '100%', height: '100%' },
})

interface PictureProps extends Omit<ImageProps, 'source' | 'width' | 'height' | 'style'> {
  source?: ImageSourcePropType
  width?: DimensionValue
  height?: DimensionValue
  /** Names of theme tokens that win over the width and the height. */
  themeWidthProp?: keyof ThemeTokens
  themeHeightProp?: keyof ThemeTokens
  style?: StyleProp<ImageStyle>
}

interface Props {
  imageProps?: PictureProps
  /** A small picture, shown blurred until the full one has loaded. */
  thumbnailSource?: ImageSourcePropType
  style?: StyleProp<ImageStyle>
}

/** A picture that fades in once it has loaded. */
const FadingPicture = ({
  source,
  hasLoaded,
  style,
  ...rest
}: Omit<ImageProps, 'source'> & { source?: ImageSourcePropType; hasLoaded: boolean }) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const loadable = useLoadableSource(source)
  useEffect(() => {
    if (!hasLoaded) return
    const fade = Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: hasNativeDriver })
    fade.start()
    return () => fade.stop()
  }, [hasLoaded, opacity])
  return <Animated.Image {...rest} source={loadable} style={[style, { opacity }]} />
}

/** A picture over a placeholder: first its thumbnail, if there is one, and then the full picture fade in. */
export const ProgressiveImage = ({
  imageProps = { width: 100, height: 100 },
  thumbnailSource,
  style,
}: Props) => {
  const {
    source,
    width,
    height,
    themeWidthProp,
    themeHeightProp,
    style: pictureStyle,
    onLoad,
    ...picture
  } = imageProps
  const theme = useTheme()
  const [hasThumbnail, setHasThumbnail] = useState(false)
  const [hasLoaded, setHasLoaded] = useState(false)
  const sizeOf = (token?: keyof ThemeTokens, size?: DimensionValue) =>
    token ? (theme[token] as DimensionValue) : size
  const isCovered = thumbnailSource ? hasThumbnail : hasLoaded
  const own = [style, pictureStyle]
  return (
    <View
      style={[
        styles.frame,
        { height: sizeOf(themeHeightProp, height) },
        picture.resizeMode !== 'contain' && { width: sizeOf(themeWidthProp, width) },
        !isCovered && { backgroundColor: theme.imagePlaceholderBackgroundColor },
      ]}
    >
      {thumbnailSource && (
        <FadingPicture
          {...picture}
          // The full picture is the one that screen readers tell of.
          aria-hidden
          accessibilityLabel={undefined}
          source={thumbnailSource}
          hasLoaded={hasThumbnail}
          blurRadius={hasLoaded ? 0 : THUMBNAIL_BLUR}
          onLoad={() => setHasThumbnail(true)}
          // Where the frame has no width of its own, it takes that of the thumbnail.
          style={[styles.full, own, width !== undefined && { width }, height !== undefined && { height }]}
        />
      )}
      <FadingPicture
        {...picture}
        source={source}
        hasLoaded={hasLoaded}
        onLoad={event => {
          setHasLoaded(true)
          onLoad?.(event)
        }}
        style={[StyleSheet.absoluteFill, own]}
      />
    </View>
  )
}
