import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { useState } from 'react'
import {
  type DimensionValue,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native'
import { useTheme } from '../styled'
import { FadingImage } from './FadingImage'

const THUMBNAIL_BLUR = 2

interface FramedImageProps extends Omit<ImageProps, 'source' | 'width' | 'height'> {
  source?: ImageSourcePropType
  /** The width of the frame. With the `resizeMode` "contain", the frame is as wide as its parent instead. */
  width?: DimensionValue
  /** The height of the frame. */
  height?: DimensionValue
  /** The name of a theme token to use as the `width`. */
  themeWidthProp?: keyof ThemeTokens
  /** The name of a theme token to use as the `height`. */
  themeHeightProp?: keyof ThemeTokens
}

interface Props {
  /** The full picture, and the size of the frame around it. */
  imageProps?: FramedImageProps
  /** A small version of the picture, shown blurred until the full one has loaded. */
  thumbnailSource?: ImageSourcePropType
  /** For the picture and its thumbnail, like the `style` in `imageProps`. Not for the frame. */
  style?: StyleProp<ImageStyle>
}

/**
 * A picture that fades in over a placeholder, or over its thumbnail, once it has loaded. A later `source` replaces the picture
 * without a fade. Give the component a new `key` if that one is to fade in, too.
 */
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
    style: imageStyle,
    onLoad,
    ...commonProps
  } = imageProps
  const theme = useTheme()
  const frameWidth = themeWidthProp ? (theme[themeWidthProp] as DimensionValue) : width
  const frameHeight = themeHeightProp ? (theme[themeHeightProp] as DimensionValue) : height
  const isContained = commonProps.resizeMode === 'contain'
  const pictureStyle = [style, imageStyle]
  const [isThumbnailLoaded, setIsThumbnailLoaded] = useState(false)
  const [isImageLoaded, setIsImageLoaded] = useState(false)
  const isPlaceholderShown = thumbnailSource ? !isThumbnailLoaded : !isImageLoaded
  return (
    <View
      style={[
        styles.frame,
        { height: frameHeight },
        !isContained && { width: frameWidth },
        isPlaceholderShown && { backgroundColor: theme.imagePlaceholderBackgroundColor },
      ]}
    >
      {thumbnailSource && (
        <FadingImage
          {...commonProps}
          // Screen readers read the label of the full picture.
          aria-hidden
          accessibilityLabel={undefined}
          source={thumbnailSource}
          isLoaded={isThumbnailLoaded}
          blurRadius={isImageLoaded ? 0 : THUMBNAIL_BLUR}
          onLoad={() => setIsThumbnailLoaded(true)}
          style={[
            styles.fullSize,
            pictureStyle,
            // A parent that centres its children doesn't stretch the frame. The thumbnail then gives it a width.
            isContained && frameWidth !== undefined && { width: frameWidth },
          ]}
        />
      )}
      <FadingImage
        {...commonProps}
        source={source}
        isLoaded={isImageLoaded}
        onLoad={event => {
          setIsImageLoaded(true)
          onLoad?.(event)
        }}
        style={[StyleSheet.absoluteFill, pictureStyle]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%', overflow: 'hidden' },
  fullSize: { width: '100%', height: '100%' },
})
