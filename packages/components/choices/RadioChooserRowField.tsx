import { arrowKeys } from '@zelto/platform/arrowKeys'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { useIntl } from 'react-intl'
import { type TextStyle, type ViewProps } from 'react-native'
import { useField } from '../forms/useField'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'
import { ChooserAnswer } from './ChooserAnswer'
import { ChooserRow } from './ChooserRow'
import { type ChooserColumns } from './RadioChooser'

interface Props extends ChooserColumns {
  /** The name of the form field that gets the answer. */
  name: string
  /** The question. */
  labelMessage?: ZeltoIntlMessage
  testID?: string
}

/**
 * A question in a `RadioChooser`, as a field of the enclosing form. The `RadioChooser` sets the properties of `ChooserColumns`:
 * which answers the person can choose from, and how wide they are. A question with an error has a red frame.
 */
export const RadioChooserRowField = ({
  name,
  labelMessage,
  options = [],
  optionLabelMessages = [],
  columnWidth,
  testID = '',
}: Props) => {
  const { value: chosenAnswer, onChange, error, ref } = useField(name)
  const format = formatMessageCreator(useIntl())
  const theme = useTheme()

  const question = format(labelMessage)
  const answers = options.map((value, index) => ({
    value,
    label: format(optionLabelMessages[index]) || value,
  }))
  const errorFrame = {
    marginLeft: theme.radioChooserErrorBorderWidth,
    borderWidth: theme.radioChooserErrorBorderWidth,
    borderColor: theme.radioChooserWarningColor,
  }
  return (
    <ChooserRow
      {...arrowKeys('radio')}
      {...invalidState(!!error)}
      role="radiogroup"
      accessibilityLabel={question}
      nativeID={name}
      testID={testID}
      style={error ? errorFrame : undefined}
      question={
        <Label
          testID={`${testID}-label`}
          style={{ fontWeight: theme.radioInputLabelFontWeight as TextStyle['fontWeight'] }}
        >
          {question}
        </Label>
      }
      columnWidth={columnWidth}
      answerTestID={`${testID}-input-column`}
      answers={answers.map(({ value, label }, index) => {
        const tabIndex = radioTabIndex(answers, chosenAnswer, index)
        return (
          <ChooserAnswer
            key={value}
            // If the question has an error, the form focuses this `ref`. Only one radio can be reached with Tab, so that
            // gets it.
            ref={tabIndex === 0 ? ref : undefined}
            tabIndex={tabIndex}
            label={label}
            columnWidth={columnWidth}
            isChecked={value === chosenAnswer}
            onPress={() => onChange(value)}
            testID={`${testID}-row-value`}
          />
        )
      })}
    />
  )
}

/** Browsers know this attribute, but React Native's type for the properties of views doesn't. */
const invalidState = (isInvalid: boolean) => ({ 'aria-invalid': isInvalid }) as ViewProps
