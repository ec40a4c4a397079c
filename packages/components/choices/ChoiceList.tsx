import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type ReactElement, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { type LabeledFieldProps } from '../forms/LabeledFieldProps'
import { LabeledFormElement } from '../forms/LabeledFormElement'
import { useMessageName } from '../text/useMessageText'

/** An option of a `CheckboxList` or a `RadioInputList`. */
export interface FieldOption {
  value: string
  label?: ZeltoIntlMessage
  description?: ZeltoIntlMessage
  /** The name of an icon. Only radios show it. */
  icon?: string
}

/** The properties that `CheckboxList` and `RadioInputList` share. */
export interface ChoiceListProps extends Pick<
  LabeledFieldProps,
  'labelMessage' | 'helperText' | 'isLarge' | 'testID'
> {
  options: FieldOption[]
  /** What screen readers call the list if it has no `labelMessage`. */
  nameMessage?: ZeltoIntlMessage
  style?: StyleProp<ViewStyle>
}

interface Props extends Omit<ChoiceListProps, 'options'> {
  role: 'group' | 'radiogroup'
  direction: 'row' | 'column'
  error?: ZeltoIntlMessage
  /** The key handlers for the view around the options. */
  keyHandlers?: ViewProps
  /** A `Checkbox` or a `RadioInput` for each of the `options`. */
  children: ReactElement[]
}

/** The layout of a list of checkboxes or radios: the label and helper text above, and the error below. */
export const ChoiceList = ({
  role,
  direction,
  error,
  keyHandlers,
  labelMessage,
  nameMessage,
  helperText,
  isLarge,
  testID,
  style,
  children,
}: Props) => {
  const helperId = useId()
  const errorId = useId()
  const accessibilityLabel = useMessageName(labelMessage ?? nameMessage) || undefined
  return (
    <LabeledFormElement
      labelMessage={labelMessage}
      helperText={helperText}
      helperId={helperId}
      isLarge={isLarge}
      style={style}
    >
      <View style={styles.listAndError}>
        <View
          {...keyHandlers}
          role={role}
          accessibilityLabel={accessibilityLabel}
          aria-describedby={describedBy(!!helperText && helperId, !!error && errorId)}
          testID={testID}
          style={[styles.list, direction === 'row' && styles.wrappingRow]}
        >
          {children}
        </View>
        <FieldError nativeID={errorId} message={error} />
      </View>
    </LabeledFormElement>
  )
}

const styles = StyleSheet.create({
  listAndError: { width: '100%' },
  list: { width: '100%', gap: 10 },
  wrappingRow: { flexDirection: 'row', flexWrap: 'wrap' },
})
