import { revealOnFocusProps } from '@zelto/platform/scrollIntoView'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ReactNode, useContext } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { MAX_CONTENT_WIDTH, ScreenWidthContext } from '../../../components/layout/ScreenWidth'

/** Gives tiles of which four fit side by side into the widest column. */
const WIDE_VIEWPORT_SIZE = 390

const styles = StyleSheet.create({
  tiles: { gap: Space[4], paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  lines: { flexDirection: 'row', flexWrap: 'wrap' },
})

interface Props {
  /** 0 if no tile can be pressed: the keyboard couldn't scroll the row otherwise. */
  tabIndex?: 0
  /** Gets the size to draw the tiles for: see `BioTracker`. */
  children: (viewportSize?: number) => ReactNode
}

/** A row that a finger scrolls. A mouse can't, so in a wide window the tiles take several lines. */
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
      style={{ width }}
      contentContainerStyle={styles.tiles}
    >
      {children()}
    </ScrollView>
  )
}
