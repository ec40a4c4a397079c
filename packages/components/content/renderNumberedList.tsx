import { type ComponentType } from 'react'
import { StyleSheet, type TextProps } from 'react-native'
import { boldText } from '../text/boldText'
import { BodySpaced } from '../text/textFamily'
import { NumberedList, type NumberedListRow } from './NumberedList'
import { splitAtMarkers } from './splitAtMarkers'

/**
 * Whether a text can be passed to `renderNumberedList`. The answer is yes for any list, and also for a text without one, which
 * becomes a single paragraph. Only a text without a list that begins with an empty line is left to the caller:
 * `renderNumberedList` would drop the line.
 */
export const isNumberedList = (text: string) => {
  const hasList = splitAtMarkers(text).items.length > 0
  const beginsWithEmptyLine = !/^./.test(text)
  return hasList || !beginsWithEmptyLine
}

/**
 * Shows a text in which "1)", "2)" and so on mark the items of a list. "Low glucose: 1) Eat 2) Rest" becomes a bold heading
 * and two rows with a number. `Text` is the component for all texts.
 */
export const renderNumberedList = (text: string, Text: ComponentType<TextProps> = BodySpaced) => {
  const { textBefore, items } = splitAtMarkers(text)
  const rows: NumberedListRow[] = []

  // The heading is the last line before the items. Without items there is none.
  const linesBefore = textBefore.split('\n')
  const heading = items.length > 0 && linesBefore.pop()
  const introduction = linesBefore.join('\n')
  if (introduction) rows.push({ content: <Text>{introduction}</Text> })
  if (heading)
    rows.push({
      content: (
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
      ),
    })

  // If each item has several lines, the first ones are titles. Further lines of only the last item may be about the whole list.
  const haveTitles = items.every(item => item.text.includes('\n'))
  for (const item of items)
    rows.push({
      number: item.number,
      content: <Text>{haveTitles ? withBoldFirstLine(item.text) : item.text}</Text>,
    })
  return <NumberedList rows={rows} />
}

const withBoldFirstLine = (text: string) => {
  const endOfLine = text.indexOf('\n')
  return (
    <>
      {boldText.b(text.slice(0, endOfLine))}
      {text.slice(endOfLine)}
    </>
  )
}

const styles = StyleSheet.create({ heading: { fontWeight: '700' } })
