import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { isZeltoIntlMessage } from '@zelto/utils/zeltoMessage'
import { useId } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Row } from '../layout/layout'
import { useMessageName } from '../text/useMessageText'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { FieldError } from './FieldError'
import { type LabeledFieldProps } from './LabeledFieldProps'
import { LabeledFormElement } from './LabeledFormElement'

export interface InputProps extends LabeledFieldProps, Omit<BaseInputProps, 'placeholder' | 'style'> {
  placeholderMessage?: ZeltoIntlMessage
  /** Added to the field together with its label and `inlineDescription`, but without the error text. */
  style?: StyleProp<ViewStyle>
  /** Added to the column around all of it, including the error text. */
  wrapperStyle?: StyleProp<ViewStyle>
}

/** A text field with its label, a description beside it, and an error text below. Each of them can be left out. */
export const Input = ({
  labelMessage,
  helperText,
  spacerSize,
  isLarge,
  inlineDescription,
  errorText,
  errorMessage,
  placeholderMessage,
  style,
  wrapperStyle,
  ...field
}: InputProps) => {
  const labelId = useId()
  const helperId = useId()
  const errorId = useId()
  const label = useMessageName(labelMessage)
  const placeholder = useMessageName(placeholderMessage)
  const helper = useMessageName(helperText)
  const error = errorMessage || errorText
  // A label that is a string, not a message, isn't shown: only screen readers use it. The helper text belongs to a visible
  // label, and is left out without one.
  const hasVisibleLabel = isZeltoIntlMessage(labelMessage)

  const renderInput = (inputStyle?: StyleProp<ViewStyle>) => (
    <BaseInput
      {...fieldAccessibility({
        name: label || placeholder || undefined,
        labelId: hasVisibleLabel ? labelId : undefined,
        hint: hasVisibleLabel ? helper : undefined,
        hintId: helperId,
        errorId: error ? errorId : undefined,
        isWrong: !!error || field.hasError,
      })}
      {...field}
      placeholder={placeholder}
      style={inputStyle}
    />
  )

  // `style` belongs to the outermost element of each case.
  const renderField = () => {
    if (hasVisibleLabel)
      return (
        <LabeledFormElement {...{ labelId, helperId, labelMessage, helperText, spacerSize, isLarge, style }}>
          {renderInput()}
          {inlineDescription}
        </LabeledFormElement>
      )
    if (inlineDescription)
      return (
        <Row style={style}>
          {renderInput()}
          {inlineDescription}
        </Row>
      )
    return renderInput(style)
  }
  return (
    <View style={[{ flexGrow: 1, maxWidth: '100%' }, wrapperStyle]}>
      {renderField()}
      <FieldError nativeID={errorId} message={error} />
    </View>
  )
}
