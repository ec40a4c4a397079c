import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { formatZeltoMessageOrString } from '@zelto/utils/messages'
import { Children, cloneElement, type ReactElement, useState } from 'react'
import { useIntl } from 'react-intl'
import { useWindowDimensions, View } from 'react-native'
import { useTheme } from '../styled'
import { Heading4 } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { ChooserRow } from './ChooserRow'

/** What the chooser hands to each of its rows. */
export interface ChooserColumns {
  /** The values of the answers. */
  options?: string[]
  optionLabelMessages?: ZeltoIntlMessage[]
  /** There is no room for columns. */
  isStacked?: boolean
}

interface Props {
  /** Stands above the questions. */
  header: ZeltoIntlMessage
  options: string[]
  optionLabelMessages: ZeltoIntlMessage[]
  name?: string
  testID?: string
  /** As a rule `RadioChooserRowField`s. */
  children?: ReactElement<ChooserColumns> | ReactElement<ChooserColumns>[]
}

const LEAST_QUESTION_WIDTH = 104

/** Questions that have the same answers: a table, or a list where that would be too wide. */
export const RadioChooser = ({ header, options, optionLabelMessages, testID = '', children }: Props) => {
  const { formatZeltoMessage } = formatZeltoMessageOrString(useIntl())
  const { fontScale } = useWindowDimensions()
  const columnsWidth = options.length * useTheme().radioChooserOptionWidth * fontScale
  const [width, setWidth] = useState(Infinity)
  const isStacked = width < LEAST_QUESTION_WIDTH + columnsWidth
  const titles = optionLabelMessages.map((label, index) => (
    <Heading4 key={options[index]} testID={`chooser-${testID}-header`} style={{ textAlign: 'center' }}>
      {formatZeltoMessage(label)}
    </Heading4>
  ))
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ChooserRow
        isStacked={isStacked}
        question={<Heading4 testID={`${testID}-header`}>{useMessageText(header)}</Heading4>}
        answers={isStacked ? [] : titles}
      />
      {Children.map(children, row => row && cloneElement(row, { options, optionLabelMessages, isStacked }))}
    </View>
  )
}
