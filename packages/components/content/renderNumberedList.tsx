import { type ComponentType } from 'react'
import { StyleSheet, type TextProps } from 'react-native'
import { boldText } from '../text/boldText'
import { BodySpaced } from '../text/textFamily'
import { NumberedList, type NumberedListRow } from './NumberedList'
import { splitAtMarkers } from './splitAtMarkers'

/**
 * Whether `renderNumberedList` can show a text. Despite the name, that is true of nearly all texts: one without a list becomes a
 * single paragraph. Only empty lines at its start would get lost, so a text that has them is false, and is to be shown unchanged.
 */
export const isNumberedList = (text: string) => {
  const hasEmptyFirstLine = !/^./.test(text)
  return !hasEmptyFirstLine || splitAtMarkers(text).items.length > 0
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
