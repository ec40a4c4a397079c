import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { StyleSheet, View } from 'react-native'

const GRAPH_LEGEND_HEIGHT = 30
const GRAPH_LEGEND_LABEL_GUTTER = 12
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
  symbol: { width: SYMBOL_SIZE, height: SYMBOL_SIZE },
  round: { borderRadius: SYMBOL_SIZE / 2 },
  label: { flexShrink: 1, fontSize: FontSize[4], color: Colors.carbonGray900 },
})

export interface LegendEntry {
  label: string
  color: string
  isSquare?: boolean
}

/** What the colours of a chart stand for. */
export const ChartLegend = ({ entries }: { entries: LegendEntry[] }) => (
  <View style={styles.legend}>
    {entries.map(({ label, color, isSquare }) => (
      <View key={label} style={styles.entry}>
        <View style={[styles.symbol, !isSquare && styles.round, { backgroundColor: color }]} />
        <AppText style={styles.label}>{label}</AppText>
      </View>
    ))}
  </View>
)
