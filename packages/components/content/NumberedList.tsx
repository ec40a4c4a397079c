import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'

export interface NumberedListRow {
  /** Shown in a circle before the content. A row without a number has no circle, and takes the whole width. */
  number?: number | string
  content: ReactNode
}

/** Rows below each other, each with its number in a circle. */
export const NumberedList = ({ rows }: { rows: NumberedListRow[] }) => (
  <View style={styles.rows}>
    {rows.map(({ number, content }, index) => (
      <View key={index} style={styles.row}>
        {number !== undefined && <Circle number={number} />}
        <View style={number !== undefined ? styles.contentBesideCircle : styles.content}>{content}</View>
      </View>
    ))}
  </View>
)

const Circle = ({ number }: { number: number | string }) => {
  const theme = useTheme()
  return (
    <View style={[styles.circle, { backgroundColor: theme.numberedBulletBackground }]}>
      {/* The circle has a fixed size, so its number doesn't grow with the phone's font size. */}
      <Label allowFontScaling={false} style={[styles.number, { color: theme.numberedBulletText }]}>
        {number}
      </Label>
    </View>
  )
}

const CIRCLE_SIZE = 30

const styles = StyleSheet.create({
  rows: { gap: 24 },
  row: { flexDirection: 'row', gap: 12 },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 16, fontWeight: '600' },
  content: { flex: 1 },
  // Centres a single line beside the circle.
  contentBesideCircle: { flex: 1, minHeight: CIRCLE_SIZE, justifyContent: 'center' },
})
