/*
 * Fills its parent with the page's background colour and centres a large spinner on it, hiding
 * whatever lies beneath. It is memoised, so it renders again only if a prop changes identity,
 * which an inline object does each time.
 */
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Theme } from '@zelto/theme/theme'
import { type ComponentProps, memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.backgroundColor,
  },
})

interface Props {
  /**
   * Spread after the defaults, so it can replace the size and colour.
   */
  indicatorProps?: ComponentProps<typeof CenteredActivityIndicator>
  style?: StyleProp<ViewStyle>
}

/** Covers a screen that has nothing to show yet. */
const PATabLoadingOverlay = memo(({ indicatorProps, style }: Props) => (
  <View style={[styles.cover, style]}>
    <CenteredActivityIndicator size="large" color="dark" {...indicatorProps} />
  </View>
))

export default PATabLoadingOverlay
