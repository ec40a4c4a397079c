import { arrowKeys } from '@zelto/platform/arrowKeys'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { useIntl } from 'react-intl'
import { useField } from '../forms/useField'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'
import { ChooserRow } from './ChooserRow'
import { type ChooserColumns } from './RadioChooser'
import { RadioInput } from './RadioInput'

interface Props extends ChooserColumns {
  name: string
  /** The question. */
  labelMessage?: ZeltoIntlMessage
  testID?: string
}

/** A question in a `RadioChooser`. While its answer is wrong it has a frame. */
export const RadioChooserRowField = ({
  name,
  labelMessage,
  options = [],
  optionLabelMessages = [],
  columnWidth,
  testID = '',
}: Props) => {
  const { value, onChange, error, ref } = useField(name)
  const format = formatMessageCreator(useIntl())
  const theme = useTheme()
  const frame = {
    marginLeft: theme.radioChooserErrorBorderWidth,
    borderWidth: theme.radioChooserErrorBorderWidth,
    borderColor: theme.radioChooserWarningColor,
  }
  // The place to press fills the cell, with the circle in its middle.
  const cell = columnWidth
    ? {
        minHeight: theme.radioChooserRowHeight,
        marginRight: 0,
        paddingLeft: (columnWidth - theme.radioInputSize) / 2,
      }
    : undefined
  const question = format(labelMessage)
  const columns = options.map(option => ({ value: option }))
  return (
    <ChooserRow
      {...arrowKeys('radio')}
      {...{ 'aria-invalid': !!error }}
      role="radiogroup"
      accessibilityLabel={question}
      nativeID={name}
      testID={testID}
      style={error ? frame : undefined}
      question={
        <Label testID={`${testID}-label`} style={{ fontWeight: theme.radioInputLabelFontWeight } as object}>
          {question}
        </Label>
      }
      columnWidth={columnWidth}
      answerTestID={`${testID}-input-column`}
      answers={options.map((option, index) => {
        const tabIndex = radioTabIndex(columns, value, index)
        const label = format(optionLabelMessages[index]) || option
        return (
          <RadioInput
            key={option}
            ref={tabIndex === 0 ? ref : undefined}
            tabIndex={tabIndex}
            accessibilityLabel={label}
            labelMessage={columnWidth ? undefined : label}
            isChecked={option === value}
            onPress={() => onChange(option)}
            testID={`${testID}-row-value`}
            style={cell}
          />
        )
      })}
    />
  )
}
