import { type ThemeTokens } from '@zelto/tokens/designTokens'
import {
  type DimensionValue,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native'
import { useTheme } from '../styled'
import { FramedPicture } from './FramedPicture'

interface Props {
  /** The full picture, and the size of the frame around it. */
  imageProps?: Omit<ImageProps, 'source' | 'width' | 'height'> & {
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
  /** A small version of the picture, shown blurred until the full one has loaded. */
  thumbnailSource?: ImageSourcePropType
  /** For the picture and its thumbnail, not for the frame. The `style` in `imageProps` does the same, and wins over this one. */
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
  const theme = useTheme()
  const { width, height, themeWidthProp, themeHeightProp, ...picture } = imageProps
  return (
    <FramedPicture
      {...picture}
      thumbnailSource={thumbnailSource}
      frameWidth={themeWidthProp ? (theme[themeWidthProp] as DimensionValue) : width}
      frameHeight={themeHeightProp ? (theme[themeHeightProp] as DimensionValue) : height}
      style={[style, picture.style]}
    />
  )
}
