/*
 * Lays out coloured marks with their labels in a row, which wraps onto further rows when the
 * entries don't fit. Labels also serve as React keys, so two entries of one legend must not share
 * a label.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { StyleSheet, View } from 'react-native'
import { SQUARE_SIDE } from './marks'

const GRAPH_LEGEND_HEIGHT = 30
const GRAPH_LEGEND_LABEL_GUTTER = 12
/**
 * The diameter of a dot. A square gets the same area instead of the same side: with a radius of 5,
 * its side is 5 * √π, about 8.9.
 */
const SYMBOL_SIZE = 10

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: GRAPH_LEGEND_LABEL_GUTTER,
    minHeight: GRAPH_LEGEND_HEIGHT,
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
    paddingVertical: Space[2],
  },
  entry: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 7 },
  dot: { width: SYMBOL_SIZE, height: SYMBOL_SIZE, borderRadius: SYMBOL_SIZE / 2 },
  square: { width: (SYMBOL_SIZE / 2) * SQUARE_SIDE, height: (SYMBOL_SIZE / 2) * SQUARE_SIDE },
  label: { flexShrink: 1, fontSize: FontSize[4], color: Colors.carbonGray900 },
})

export interface LegendEntry {
  label: string
  color: string
  /**
   * Has to agree with `isSquare` of the series that the entry describes, because the legend
   * doesn't read the series.
   */
  isSquare?: boolean
}

/** What the colours and marks of a chart stand for. */
export const ChartLegend = ({ entries }: { entries: LegendEntry[] }) => (
  <View style={styles.legend}>
    {entries.map(({ label, color, isSquare }) => (
      <View key={label} style={styles.entry}>
        <View style={[isSquare ? styles.square : styles.dot, { backgroundColor: color }]} />
        <AppText style={styles.label}>{label}</AppText>
      </View>
    ))}
  </View>
)
