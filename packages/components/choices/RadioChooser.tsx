import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { Children, cloneElement, type ReactElement, useState } from 'react'
import { useIntl } from 'react-intl'
import { useWindowDimensions, View } from 'react-native'
import { useTheme } from '../styled'
import { Heading4 } from '../text/textFamily'
import { ChooserRow } from './ChooserRow'

/** The properties that `RadioChooser` passes to each of its children. */
export interface ChooserColumns {
  /** The values of the answers, which are the same for all questions. */
  options?: string[]
  /** The labels of the answers, in the order of `options`. */
  optionLabelMessages?: ZeltoIntlMessage[]
  /** The width of an answer's column. `undefined` where the table is too narrow for columns. */
  columnWidth?: number
}

interface Props {
  /** The heading above the questions. */
  header: ZeltoIntlMessage
  options: string[]
  optionLabelMessages: ZeltoIntlMessage[]
  /** Ignored, since each question is a form field with its own name. */
  name?: string
  testID?: string
  /** The questions, normally `RadioChooserRowField`s. */
  children?: ReactElement<ChooserColumns> | ReactElement<ChooserColumns>[]
}

/**
 * Several questions that have the same answers, as in "How often did you …?". They form a table with a column for each answer.
 * Where that doesn't fit, the answers are listed below each question.
 */
export const RadioChooser = ({ header, options, optionLabelMessages, testID = '', children }: Props) => {
  const format = formatMessageCreator(useIntl())
  const titles = optionLabelMessages.map(message => format(message))
  const [tableWidth, setTableWidth] = useState(Infinity)
  const neededColumnWidth = useNeededColumnWidth(titles)
  const neededTableWidth = MIN_QUESTION_WIDTH + options.length * neededColumnWidth
  const columnWidth = neededTableWidth <= tableWidth ? neededColumnWidth : undefined

  const columnTitles = titles.map((title, index) => (
    <Heading4 key={options[index]} testID={`chooser-${testID}-header`} style={{ textAlign: 'center' }}>
      {title}
    </Heading4>
  ))
  return (
    <View onLayout={({ nativeEvent }) => setTableWidth(nativeEvent.layout.width)}>
      <ChooserRow
        columnWidth={columnWidth}
        question={<Heading4 testID={`${testID}-header`}>{format(header)}</Heading4>}
        answers={columnWidth ? columnTitles : []}
      />
      {Children.map(children, row => row && cloneElement(row, { options, optionLabelMessages, columnWidth }))}
    </View>
  )
}

const MIN_QUESTION_WIDTH = 104
/** The width of most letters, relative to the font size. */
const LETTER_WIDTH = 0.55

/** The width at which no column breaks a word of its title. */
const useNeededColumnWidth = (titles: string[]) => {
  const { fontScale } = useWindowDimensions()
  const { radioChooserOptionWidth, textHeading4FontSize } = useTheme()
  const wordLengths = titles.flatMap(title => title.split(/\s/)).map(word => word.length)
  const longestWordWidth = Math.max(...wordLengths) * textHeading4FontSize * LETTER_WIDTH
  return fontScale * Math.max(radioChooserOptionWidth, longestWordWidth)
}
