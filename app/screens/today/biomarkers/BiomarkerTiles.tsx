import { revealOnFocusProps } from '@zelto/platform/scrollIntoView'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ReactNode, useContext } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { MAX_CONTENT_WIDTH, ScreenWidthContext } from '../../../components/layout/ScreenWidth'

/** Tiles for this size are so wide that four of them fit side by side into the widest column. */
const WIDE_VIEWPORT_SIZE = 390

/** How far the shadow of a tile reaches. */
const SHADOW_ABOVE = 12
const SHADOW_BELOW = 24

const styles = StyleSheet.create({
  tiles: { gap: Space[4], paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  // A `ScrollView` cuts off what reaches beyond it, so it gets room for the shadows of the tiles.
  row: { marginTop: -SHADOW_ABOVE, marginBottom: -SHADOW_BELOW },
  shadows: { paddingTop: SHADOW_ABOVE, paddingBottom: SHADOW_BELOW },
  lines: { flexDirection: 'row', flexWrap: 'wrap' },
})

interface Props {
  /** Has to be 0 if no tile can be pressed. The keyboard can only scroll the row if something in it can have the focus. */
  tabIndex?: 0
  /** Returns the tiles for this size: see `BioTracker`. */
  children: (viewportSize?: number) => ReactNode
}

/**
 * Arranges the tiles of readings. On a phone they are in a single row that scrolls sideways. Mice can't easily do that, so in a
 * wide window they wrap into several lines instead.
 */
export const BiomarkerTiles = ({ tabIndex, children }: Props) => {
  const width = useContext(ScreenWidthContext)
  if (useWindowDimensions().width > MAX_CONTENT_WIDTH)
    return <View style={[styles.tiles, styles.lines]}>{children(WIDE_VIEWPORT_SIZE)}</View>
  return (
    <ScrollView
      {...revealOnFocusProps}
      horizontal
      tabIndex={tabIndex}
      showsHorizontalScrollIndicator={false}
      style={[styles.row, { width }]}
      contentContainerStyle={[styles.tiles, styles.shadows]}
    >
      {children()}
    </ScrollView>
  )
}
