import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { Children, cloneElement, type ReactElement, useState } from 'react'
import { useIntl } from 'react-intl'
import { useWindowDimensions, View } from 'react-native'
import { useTheme } from '../styled'
import { Heading4 } from '../text/textFamily'
import { ChooserRow } from './ChooserRow'

/** What the chooser hands to each of its rows. */
export interface ChooserColumns {
  /** The values of the answers. */
  options?: string[]
  optionLabelMessages?: ZeltoIntlMessage[]
  /** Not set while there is no room for columns. */
  columnWidth?: number
}

interface Props {
  /** Stands above the questions. */
  header: ZeltoIntlMessage
  options: string[]
  optionLabelMessages: ZeltoIntlMessage[]
  /** Shown nowhere: each row has the name of its own field. */
  name?: string
  testID?: string
  /** As a rule `RadioChooserRowField`s. */
  children?: ReactElement<ChooserColumns> | ReactElement<ChooserColumns>[]
}

const LEAST_QUESTION_WIDTH = 104
/** Wide enough for most letters, as a part of the font size. */
const LETTER_WIDTH = 0.55

/** Questions that have the same answers: a table, or a list where that would be too wide. */
export const RadioChooser = ({ header, options, optionLabelMessages, testID = '', children }: Props) => {
  const format = formatMessageCreator(useIntl())
  const { fontScale } = useWindowDimensions()
  const { radioChooserOptionWidth, textHeading4FontSize } = useTheme()
  const [width, setWidth] = useState(Infinity)
  const titles = optionLabelMessages.map(label => format(label))
  // A column that is too narrow for a word would break it.
  const longestWord = Math.max(...titles.flatMap(title => title.split(/\s/)).map(word => word.length))
  const neededWidth =
    fontScale * Math.max(radioChooserOptionWidth, longestWord * textHeading4FontSize * LETTER_WIDTH)
  const columnWidth = LEAST_QUESTION_WIDTH + options.length * neededWidth <= width ? neededWidth : undefined
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ChooserRow
        columnWidth={columnWidth}
        question={<Heading4 testID={`${testID}-header`}>{format(header)}</Heading4>}
        answers={(columnWidth ? titles : []).map((title, index) => (
          <Heading4 key={options[index]} testID={`chooser-${testID}-header`} style={{ textAlign: 'center' }}>
            {title}
          </Heading4>
        ))}
      />
      {Children.map(children, row => row && cloneElement(row, { options, optionLabelMessages, columnWidth }))}
    </View>
  )
}
