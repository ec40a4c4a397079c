import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { color } from '@zelto/tokens/color'
import { type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'

export interface NumberedListRow {
  /** Shown in a circle before the content. A row without a number has no circle, and takes the whole width. */
  number?: number | string
  /** Puts the row on a red card, because it tells the patient to call 911. */
  isEmergency?: boolean
  content: ReactNode
}

/** With larger letters than this, long words wouldn't fit beside the number. */
const LARGE_LETTERS = 1.3

/** Rows below each other, each with its number in a circle: beside its content, or above it if the phone has large letters. */
export const NumberedList = ({ rows }: { rows: NumberedListRow[] }) => {
  const { roundedContainerBorderRadius: borderRadius } = useTheme()
  const hasLargeLetters = useWindowDimensions().fontScale > LARGE_LETTERS
  return (
    <View style={[styles.rows, useIsLowWindow() && styles.closeRows]}>
      {rows.map(({ number, isEmergency = false, content }, index) => (
        <View
          key={index}
          style={[
            styles.row,
            hasLargeLetters && styles.column,
            isEmergency && [styles.emergency, { borderRadius }],
          ]}
        >
          {number !== undefined && <Circle {...{ number, isEmergency }} />}
          <View
            style={!hasLargeLetters && (number !== undefined ? styles.contentBesideCircle : styles.content)}
          >
            {content}
          </View>
        </View>
      ))}
    </View>
  )
}

const Circle = ({ number, isEmergency }: Required<Omit<NumberedListRow, 'content'>>) => {
  const theme = useTheme()
  const backgroundColor = isEmergency ? color.ironRed700 : theme.numberedBulletBackground
  return (
    <View style={[styles.circle, { backgroundColor }]}>
      {/* The circle has a fixed size, so its number doesn't grow with the phone's font size. */}
      <Label
        allowFontScaling={false}
        style={[styles.number, { color: isEmergency ? color.white : theme.numberedBulletText }]}
      >
        {number}
      </Label>
    </View>
  )
}

const CIRCLE_SIZE = 30

const styles = StyleSheet.create({
  rows: { gap: 24 },
  closeRows: { gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flexDirection: 'column', gap: 4 },
  emergency: {
    padding: 16,
    borderWidth: 2,
    borderColor: color.ironRed700,
    backgroundColor: color.ironRed100,
  },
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
