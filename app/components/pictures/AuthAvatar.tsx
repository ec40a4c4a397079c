import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { type ComponentProps } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import FadeInImage from './FadeInImage'
import { pictureSource } from './pictureSource'

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  bordered: { borderWidth: 2, borderColor: Colors.oxygenBlue500 },
  // Keeps its full size, so that the border covers its edge evenly on all sides.
  picture: { flexShrink: 0 },
  initials: { ...FontWeight.normal, color: Colors.white },
})

interface Props extends Pick<ComponentProps<typeof FadeInImage>, 'showActivityIndicator'> {
  /** The address of the picture. */
  source?: string
  /** Only sent if the picture comes from the selected website. */
  authToken?: string
  /** Shown if there is no picture, and the name of the picture if there is one. */
  initials?: string
  size?: number
  bordered?: boolean
  style?: StyleProp<ViewStyle>
}

/** The round picture of a person. */
const AuthAvatar = ({
  source,
  authToken,
  initials,
  size = 30,
  bordered = true,
  showActivityIndicator,
  style,
}: Props) => (
  <View
    style={[
      styles.frame,
      { width: size, height: size, borderRadius: size },
      bordered && styles.bordered,
      style,
    ]}
  >
    {source ? (
      <FadeInImage
        accessibilityRole="image"
        accessibilityLabel={initials}
        source={pictureSource(source, authToken)}
        showActivityIndicator={showActivityIndicator}
        resizeMode="cover"
        placeholderStyle={styles.picture}
        style={{ width: size, height: size }}
      />
    ) : (
      !!initials && (
        <AppText
          testID="avatar-initials"
          // The circle has a fixed size.
          allowFontScaling={false}
          style={[styles.initials, { fontSize: Math.min(FontSize[10], 0.6 * size) }]}
        >
          {initials}
        </AppText>
      )
    )}
  </View>
)

export default AuthAvatar
