import { color } from '@zelto/tokens/color'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const SIZES = { medium: 40, large: 48 }

/** The colour of icons on a tile. */
export const TILE_ICON_COLOR = color.oxygenBlue700

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.oxygenBlue100 },
})

interface Props {
  size?: keyof typeof SIZES
  /** The icon, in `TILE_ICON_COLOR`. */
  children: ReactNode
}

/** The light blue tile behind an icon that stands before a title or a row. */
export const IconTile = ({ size = 'medium', children }: Props) => {
  const width = SIZES[size]
  return <View style={[styles.tile, { width, height: width, borderRadius: 0.35 * width }]}>{children}</View>
}
