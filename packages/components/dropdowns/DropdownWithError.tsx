/*
 * Puts an error text below a `BasicDropdown` and links the two by an id, so that screen readers
 * can read the error as a description of the field. The other properties go through to the
 * dropdown unchanged.
 */
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type ComponentProps, useId } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { type LabeledFieldProps } from '../forms/LabeledFieldProps'
import { BasicDropdown, type BasicDropdownProps } from './BasicDropdown'

interface ErrorProps extends Pick<LabeledFieldProps, 'errorMessage' | 'errorText'> {
  /**
   * The message and the id are left out because the component sets them itself, and the id must
   * match the one the dropdown refers to.
   */
  errorStyle?: Omit<ComponentProps<typeof FieldError>, 'message' | 'nativeID'>
}

/** A `BasicDropdown` with its error text below. `style` is for both together, `faceStyle` only for the dropdown. */
export const DropdownWithError = ({
  errorMessage,
  errorText,
  errorStyle,
  style,
  faceStyle,
  ...dropdown
}: ErrorProps & BasicDropdownProps & { faceStyle?: StyleProp<ViewStyle> }) => {
  const errorId = useId()
  // If both are given, `errorMessage` wins. The id is added to the caller's own description only
  // while there is an error.
  const error = errorMessage || errorText
  return (
    <View style={[{ width: '100%' }, style]}>
      <BasicDropdown
        {...dropdown}
        aria-describedby={describedBy(dropdown['aria-describedby'], !!error && errorId)}
        style={faceStyle}
      />
      <FieldError {...errorStyle} nativeID={errorId} message={error} />
    </View>
  )
}

/** The same, but with `style` only for the dropdown. */
export const StyledDropdownWithError = ({ style, ...dropdown }: ComponentProps<typeof DropdownWithError>) => (
  <DropdownWithError {...dropdown} faceStyle={style} />
)
