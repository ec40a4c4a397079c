/*
 * Splits the props in two: those for the label, helper text and error stay here, and the rest go
 * on to `ComboBoxInput`. Three generated ids tie the visible texts to the field by way of
 * `fieldAccessibility`. No state is kept here.
 */
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { LabeledFormElement } from '../forms/LabeledFormElement'
import { useMessageName } from '../text/useMessageText'
import { ComboBoxInput, type ComboBoxInputProps } from './ComboBoxInput'

export type ComboBoxProps = ComboBoxInputProps

/**
 * A text field that also offers options to choose from. People can type anything else, too. The label, helper text and error
 * are only shown with a `labelMessage`.
 */
export const ComboBox = ({
  labelMessage,
  helperText,
  spacerSize,
  isLarge,
  errorMessage,
  errorText,
  style,
  ...inputProps
}: ComboBoxProps) => {
  // Hooks have to run before the early return below, so that their order stays the same when a
  // label comes or goes.
  const labelId = useId()
  const helperId = useId()
  const errorId = useId()
  const label = useMessageName(labelMessage)
  const helper = useMessageName(helperText)
  if (!label) return <ComboBoxInput {...inputProps} style={style} />

  const error = errorMessage || errorText
  // `hasError` alone marks the field as wrong, but without a text there is no `errorId`.
  const accessibilityProps = fieldAccessibility({
    name: label,
    labelId,
    hint: helper,
    hintId: helperId,
    errorId: error ? errorId : undefined,
    isWrong: !!error || inputProps.hasError,
  })
  // `style` moves to the outer element here. The caller's `inputProps` come last, so they win over
  // the computed accessibility props.
  return (
    <View style={styles.labeledField}>
      <LabeledFormElement
        labelId={labelId}
        labelMessage={labelMessage}
        helperId={helperId}
        helperText={helperText}
        spacerSize={spacerSize}
        isLarge={isLarge}
        style={style}
      >
        <ComboBoxInput {...accessibilityProps} {...inputProps} style={styles.input} />
      </LabeledFormElement>
      <FieldError nativeID={errorId} message={error} />
    </View>
  )
}

const styles = StyleSheet.create({
  labeledField: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  input: { flex: 1 },
})
