import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ProgressiveImage } from '../content/ProgressiveImage'

interface Props {
  source: ImageSourcePropType
  thumbnailSource?: ImageSourcePropType
  /** Has to set the size of the frame. */
  style: StyleProp<ViewStyle>
}

/** The picture of a card. It covers the whole frame, and is cropped where the proportions differ. */
export const CardPicture = ({ source, thumbnailSource, style }: Props) => (
  <View style={[{ overflow: 'hidden' }, style]}>
    <View style={StyleSheet.absoluteFill}>
      <ProgressiveImage
        imageProps={{ source, resizeMode: 'cover', width: '100%', height: '100%' }}
        thumbnailSource={thumbnailSource}
      />
    </View>
  </View>
)
