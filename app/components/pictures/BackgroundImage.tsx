import { Colors } from '@zelto/theme/colors'
import { type ComponentProps } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import FadeInImage from './FadeInImage'

const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  placeholder: { flexGrow: 1, backgroundColor: Colors.transparent },
  image: { width: '100%', height: '100%' },
})

interface Props extends Omit<ComponentProps<typeof FadeInImage>, 'style'> {
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
}

/** Fills its parent, behind what follows it there. */
const BackgroundImage = ({ style, imageStyle, placeholderStyle, resizeMode = 'cover', ...image }: Props) => (
  <View style={[styles.container, style]}>
    <FadeInImage
      {...image}
      resizeMode={resizeMode}
      placeholderStyle={[styles.placeholder, placeholderStyle]}
      style={[styles.image, imageStyle]}
    />
  </View>
)

export default BackgroundImage
