import { type ComponentType, type ReactNode } from 'react'
import { type TextProps } from 'react-native'
import { boldText } from '../text/boldText'
import { BodySpaced } from '../text/textFamily'
import { namesEmergencyNumber, stressEmergency } from './emergency'
import { GuidanceHeading } from './GuidanceHeading'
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
 * and two rows with a number. A part that tells the patient to call 911 stands on a red card. `Text` is the component for all texts.
 */
export const renderNumberedList = (text: string, Text: ComponentType<TextProps> = BodySpaced) => {
  const { textBefore, items } = splitAtMarkers(text)
  const rows: NumberedListRow[] = []
  const stress = (part: string) =>
    namesEmergencyNumber(part) ? stressEmergency(part, { isLarge: Text !== BodySpaced }) : part

  // The heading is the last line before the items. Without items there is none.
  const linesBefore = textBefore.split('\n')
  const heading = items.length > 0 && linesBefore.pop()
  const introduction = linesBefore.join('\n')
  if (introduction)
    rows.push({
      isEmergency: namesEmergencyNumber(introduction),
      content: <Text>{stress(introduction)}</Text>,
    })
  if (heading)
    rows.push({
      isEmergency: namesEmergencyNumber(heading),
      content: <GuidanceHeading>{stress(heading)}</GuidanceHeading>,
    })

  // If each item has several lines, the first ones are titles. Further lines of only the last item may be about the whole list.
  const haveTitles = items.every(item => item.text.includes('\n'))
  for (const item of items)
    rows.push({
      number: item.number,
      isEmergency: namesEmergencyNumber(item.text),
      content: <Text>{haveTitles ? withBoldFirstLine(item.text, stress) : stress(item.text)}</Text>,
    })
  return <NumberedList rows={rows} />
}

const withBoldFirstLine = (text: string, stress: (part: string) => ReactNode) => {
  const endOfLine = text.indexOf('\n')
  return (
    <>
      {boldText.b(stress(text.slice(0, endOfLine)))}
      {stress(text.slice(endOfLine))}
    </>
  )
}
