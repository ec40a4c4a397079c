import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: Sizes.TABLE_ROW_MIN_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space[3],
    paddingVertical: Space[4],
  },
  padded: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  column: { flexShrink: 1 },
})

interface Props {
  /** A text above the children. */
  label?: string
  /** Shown at the right end, such as an arrow or a switch. */
  accessory?: ReactNode
  /** Adds the usual distance from the sides of the page, for a row whose parent doesn't have it. */
  padded?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * In a row with a label or an accessory, the children stand below each other at the left. Otherwise they stand side by side,
   * spread over the whole width.
   */
  children?: ReactNode
}

/** A row of a menu, or of a table on a page. */
const MenuTableRow = ({ label, accessory, padded = false, style, children }: Props) => (
  <View style={[styles.row, padded && styles.padded, style]}>
    {label || accessory ? (
      <>
        <View style={styles.column}>
          {!!label && <AppText size={5}>{label}</AppText>}
          {children}
        </View>
        {/* Without this View, a browser would shrink an icon beside a long text. */}
        {accessory && <View>{accessory}</View>}
      </>
    ) : (
      children
    )}
  </View>
)

export default MenuTableRow
