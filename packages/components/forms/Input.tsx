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

export interface InputProps extends LabeledFieldProps, Omit<BaseInputProps, 'placeholder'> {
  placeholderMessage?: ZeltoIntlMessage
  /** For the column that holds the field and its error. `style` is for the field with its label. */
  wrapperStyle?: StyleProp<ViewStyle>
}

/** A text field with its label, a description beside it and its error. */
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
  const isLabelled = isZeltoIntlMessage(labelMessage)
  const isFramed = isLabelled || !!inlineDescription
  const error = errorMessage || errorText
  const input = (
    <BaseInput
      {...fieldAccessibility({
        name: label || placeholder || undefined,
        labelId: isLabelled ? labelId : undefined,
        hint: isLabelled ? helper : undefined,
        hintId: helperId,
        errorId: error ? errorId : undefined,
        isWrong: !!error || field.hasError,
      })}
      {...field}
      placeholder={placeholder}
      style={isFramed ? undefined : style}
    />
  )
  const renderField = () => {
    if (isLabelled)
      return (
        <LabeledFormElement {...{ labelId, helperId, labelMessage, helperText, spacerSize, isLarge, style }}>
          {input}
          {inlineDescription}
        </LabeledFormElement>
      )
    if (inlineDescription)
      return (
        <Row style={style}>
          {input}
          {inlineDescription}
        </Row>
      )
    return input
  }
  return (
    <View style={[{ flexGrow: 1, maxWidth: '100%' }, wrapperStyle]}>
      {renderField()}
      <FieldError nativeID={errorId} message={error} />
    </View>
  )
}
