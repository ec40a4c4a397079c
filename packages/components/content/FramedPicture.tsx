import { useState } from 'react'
import {
  type DimensionValue,
  type ImageProps,
  type ImageSourcePropType,
  StyleSheet,
  View,
} from 'react-native'
import { useTheme } from '../styled'
import { FadingImage } from './FadingImage'

const THUMBNAIL_BLUR = 2

interface Props extends Omit<ImageProps, 'source' | 'width' | 'height'> {
  source?: ImageSourcePropType
  /** A small version of the picture, shown blurred until the full one has loaded. */
  thumbnailSource?: ImageSourcePropType
  /** With the `resizeMode` "contain", the frame is as wide as its parent instead. */
  frameWidth?: DimensionValue
  frameHeight?: DimensionValue
}

/**
 * A picture and its thumbnail, which both fill a frame. The frame is coloured until the thumbnail has loaded or, without one,
 * the picture.
 */
export const FramedPicture = ({
  source,
  thumbnailSource,
  frameWidth,
  frameHeight,
  onLoad,
  style,
  ...commonProps
}: Props) => {
  const theme = useTheme()
  const isContained = commonProps.resizeMode === 'contain'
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
            style,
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
        style={[StyleSheet.absoluteFill, style]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%', overflow: 'hidden' },
  fullSize: { width: '100%', height: '100%' },
})
