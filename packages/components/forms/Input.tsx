import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { isCatalogMessage } from '@zelto/utils/zeltoMessage'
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
  /** For the field, with its label and `inlineDescription` if it has any. The error text isn't part of that. */
  style?: StyleProp<ViewStyle>
  /** For all of it, including the error text. */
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
  // A plain text isn't shown: it only names the field for screen readers. Without a visible label there is no helper text either.
  const hasVisibleLabel = isCatalogMessage(labelMessage)
  const isInputAlone = !hasVisibleLabel && !inlineDescription

  const input = (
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
      style={isInputAlone ? style : undefined}
    />
  )

  const renderField = () => {
    if (isInputAlone) return input
    if (!hasVisibleLabel)
      return (
        <Row style={style}>
          {input}
          {inlineDescription}
        </Row>
      )
    return (
      <LabeledFormElement {...{ labelId, helperId, labelMessage, helperText, spacerSize, isLarge, style }}>
        {input}
        {inlineDescription}
      </LabeledFormElement>
    )
  }
  return (
    <View style={[{ flexGrow: 1, maxWidth: '100%' }, wrapperStyle]}>
      {renderField()}
      <FieldError nativeID={errorId} message={error} />
    </View>
  )
}
