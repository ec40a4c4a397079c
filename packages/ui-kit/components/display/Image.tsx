/*
 * Draws a platform image sized by its own props. `style` comes last, and callers may override the
 * colour inversion setting.
 */
import { Image as PlatformImage, type ImageProps as PlatformProps } from 'react-native'

interface ImageProps extends Omit<PlatformProps, 'style' | 'width' | 'height'> {
  aspectRatio?: number
  width?: number
  height?: number
}

export const Image = ({ aspectRatio, width, height, ...rest }: ImageProps) => (
  <PlatformImage accessibilityIgnoresInvertColors {...rest} style={{ aspectRatio, width, height }} />
)
