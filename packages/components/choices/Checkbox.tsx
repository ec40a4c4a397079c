import { CheckboxIcon } from '@zelto/icons/handDrawn/controls'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useId } from 'react'
import { View } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { useTheme } from '../styled'
import { checkboxLook } from './choiceLook'
import { type ChoiceProps, ChoiceTile } from './ChoiceTile'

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
  errorText?: ZeltoIntlMessage
}

export const Checkbox = ({
  isChecked = false,
  isButton = false,
  errorText,
  testID,
  style,
  ...tile
}: CheckboxProps) => {
  const errorId = useId()
  const look = checkboxLook(useTheme(), isChecked, isButton)
  return (
    <View style={[{ maxWidth: '100%' }, style]}>
      <ChoiceTile
        role="checkbox"
        unnamed="checkbox"
        {...tile}
        {...{ isChecked, isButton, look }}
        errorId={errorText ? errorId : undefined}
        ids={{ target: testID, box: testID && `${testID}-box` }}
        mark={<CheckMark size={look.markSize} />}
      />
      <FieldError nativeID={errorId} message={errorText} />
    </View>
  )
}
