import { type ComponentType, type ReactNode } from 'react'
import { StyleSheet, type TextProps, View } from 'react-native'
import { useTheme } from '../styled'
import { boldText } from '../text/boldText'
import { BodySpaced, Label } from '../text/textFamily'

const SIZE = 30

const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 16, fontWeight: '600' },
  // A single line stands in the middle of the circle's height.
  content: { flex: 1, minHeight: SIZE, justifyContent: 'center' },
  heading: { fontWeight: '700' },
})

interface Row {
  /** Without a number there is no circle. */
  number?: number | string
  content: ReactNode
}

const Circle = ({ number }: Pick<Row, 'number'>) => {
  const theme = useTheme()
  return (
    <View style={[styles.circle, { backgroundColor: theme.numberedBulletBackground }]}>
      {/* The circle doesn't grow with the font. */}
      <Label allowFontScaling={false} style={[styles.number, { color: theme.numberedBulletText }]}>
        {number}
      </Label>
    </View>
  )
}

export const NumberedList = ({ rows }: { rows: Row[] }) => (
  <View style={styles.rows}>
    {rows.map(({ number, content }, index) => (
      <View key={index} style={styles.row}>
        {number !== undefined && <Circle number={number} />}
        <View style={number !== undefined ? styles.content : { flex: 1 }}>{content}</View>
      </View>
    ))}
  </View>
)

/**
 * Digits and a closing parenthesis, as in "2)", begin a numbered row. So that those of "(below 70)" don't, what is in
 * brackets is found first, also with others in it: "(call (800) 555-0100)". A bracket that nobody has closed ends with its
 * line.
 */
const BRACKETS_OR_MARKER = /\((?:[^()\n]|\([^()\n]*\))*\)|(\d+)\)/g

/** Alternates between texts and the numbers of rows. */
const cut = (text: string) =>
  text.replace(BRACKETS_OR_MARKER, (found, number?: string) => (number ? `\0${number}\0` : found)).split('\0')

/** Whether `renderNumberedList` can show the text: its first line isn't empty, or it has numbered rows. */
export const isNumberedList = (text: string) => /^./.test(text) || cut(text).length > 1

const boldFirstLine = (text: string) => {
  const end = text.indexOf('\n')
  return (
    <>
      {boldText.b(text.slice(0, end))}
      {text.slice(end)}
    </>
  )
}

/**
 * Shows "First: 1) Eat 2) Rest" as a bold text and two numbered rows. Of several lines before the numbers only the last one
 * is bold, and of the rows the first line, if each of them has more. `Text` gives all of them another look.
 */
export const renderNumberedList = (text: string, Text: ComponentType<TextProps> = BodySpaced) => {
  const [start = '', ...parts] = cut(text)
  const lines = start.trim().split('\n')
  const heading = parts.length > 0 && lines.pop()
  const introduction = lines.join('\n')
  const rows: Row[] = []
  if (introduction) rows.push({ content: <Text>{introduction}</Text> })
  if (heading)
    rows.push({
      content: (
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
      ),
    })
  const items = parts.filter((_, index) => index % 2).map(item => item.trim())
  // If only the last row has further lines, they may be about the whole list.
  const haveDetails = items.every(item => item.includes('\n'))
  for (const [index, item] of items.entries())
    rows.push({
      number: parts[2 * index],
      content: <Text>{haveDetails ? boldFirstLine(item) : item}</Text>,
    })
  return <NumberedList rows={rows} />
}
