import { type DimensionValue, StyleSheet, View, type ViewProps } from 'react-native'
import { Sizes } from './sizes'

const styles = StyleSheet.create({
  container: { width: '100%' },
  gutters: { paddingHorizontal: Sizes.GUTTER_SIZE },
})

interface Props extends ViewProps {
  gutters?: boolean
  maxWidth?: DimensionValue
}

/** As wide as its parent, with a small padding at both sides. */
export const ContentContainer = ({ gutters = true, maxWidth = '100%', style, ...rest }: Props) => (
  <View {...rest} style={[styles.container, gutters && styles.gutters, { maxWidth }, style]} />
)
