/*
 * Draws a checkbox by handing a theme-based look, a mark and the caller's properties to
 * `ChoiceRow`, with the error text below. It holds no checked state, so a press changes nothing on
 * screen until the caller passes a new `isChecked`.
 */
import { CheckboxIcon } from '@zelto/icons/handDrawn/controls'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useId } from 'react'
import { View } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { useTheme } from '../styled'
import { checkboxLook } from './checkboxLook'
import { type ChoiceProps, ChoiceRow } from './ChoiceRow'

/** The mark in the box of a checked option. */
export const CheckMark = ({ size }: { size: number }) => {
  const { checkboxCheckmarkColor, checkboxSelectedColor } = useTheme()
  return (
    <CheckboxIcon
      testID="check-mark-icon"
      width={size}
      height={size}
      color={checkboxCheckmarkColor}
      fillColor={checkboxSelectedColor}
    />
  )
}

export interface CheckboxProps extends ChoiceProps {
  /** Shown below the checkbox. */
  errorText?: ZeltoIntlMessage
}

/** A checkbox with its label. The caller keeps `isChecked`, and changes it in `onPress`. */
export const Checkbox = ({
  isChecked = false,
  isButton = false,
  errorText,
  testID,
  style,
  ...choiceProps
}: CheckboxProps) => {
  // Links the error text to the row for screen readers. The row gets the id only while there is an
  // `errorText`, so that it doesn't refer to an error that isn't there.
  const errorId = useId()
  const look = checkboxLook(useTheme(), { isChecked, isTile: isButton })
  // `style` applies to this outer view, around both row and error, and isn't passed on to the row.
  // With the `testID` "terms", the element to press gets "terms" and the box "terms-box".
  return (
    <View style={[{ maxWidth: '100%' }, style]}>
      <ChoiceRow
        role="checkbox"
        fallbackLabel="checkbox"
        {...choiceProps}
        isChecked={isChecked}
        isButton={isButton}
        look={look}
        mark={<CheckMark size={look.markSize} />}
        errorId={errorText ? errorId : undefined}
        testIDs={{ pressTarget: testID, box: testID && `${testID}-box` }}
      />
      <FieldError nativeID={errorId} message={errorText} />
    </View>
  )
}
