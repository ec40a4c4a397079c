import { type DimensionValue, StyleSheet, View, type ViewProps } from 'react-native'
import { Sizes } from './sizes'

const styles = StyleSheet.create({
  container: { width: '100%' },
  gutters: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
})

interface Props extends ViewProps {
  /** Whether there is the gutter at both sides. */
  gutters?: boolean
  maxWidth?: DimensionValue
}

/** A view as wide as its parent, or as wide as `maxWidth` allows. */
export const ContentContainer = ({ gutters = true, maxWidth = '100%', style, ...rest }: Props) => (
  <View {...rest} style={[styles.container, gutters && styles.gutters, { maxWidth }, style]} />
)
