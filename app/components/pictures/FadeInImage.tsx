import { hasNativeDriver } from '@zelto/platform/name'
import { useLoadableSource } from '@zelto/platform/pictureSource'
import { Animation } from '@zelto/theme/animation'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Colors } from '@zelto/theme/colors'
import { type ComponentProps, useState } from 'react'
import {
  Animated,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { reportImageError } from './reportImageError'

interface Props extends Omit<ComponentProps<typeof Animated.Image>, 'source'> {
  source?: ImageSourcePropType
  indicatorColor?: 'dark' | 'light'
  /** How opaque the image is once it has loaded. */
  opacity?: number
  placeholderStyle?: StyleProp<ViewStyle>
  showActivityIndicator?: boolean
}

/** An image that fades in over a placeholder once it has loaded. */
const FadeInImage = ({
  source,
  indicatorColor = 'dark',
  opacity = 1,
  placeholderStyle,
  showActivityIndicator = true,
  style,
  ...image
}: Props) => {
  const [shown] = useState(() => new Animated.Value(0))
  const [isLoading, setLoading] = useState(false)
  const loadable = useLoadableSource(source)
  return (
    <View style={[styles.placeholder, placeholderStyle]}>
      {showActivityIndicator && (isLoading || (!!source && !loadable)) && (
        <View style={StyleSheet.absoluteFill}>
          <CenteredActivityIndicator size="small" color={indicatorColor} />
        </View>
      )}
      <Animated.Image
        onLoadStart={() => setLoading(true)}
        onLoad={() => {
          setLoading(false)
          Animated.timing(shown, {
            toValue: opacity,
            duration: Animation.ANIM_DURATION_DEFAULT,
            useNativeDriver: hasNativeDriver,
          }).start()
        }}
        onError={({ nativeEvent }) => {
          setLoading(false)
          reportImageError(source, nativeEvent.error)
        }}
        {...image}
        source={loadable}
        style={[{ opacity: shown }, style]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  placeholder: { flexGrow: 0, flexShrink: 1, backgroundColor: Colors.carbonGray300 },
})

export default FadeInImage
