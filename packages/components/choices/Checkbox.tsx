import { CheckboxIcon } from '@zelto/icons/handDrawn/controls'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { View } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { useTheme } from '../styled'
import { checkboxLook } from './choiceLook'
import { type ChoiceProps, ChoiceTile } from './ChoiceTile'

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
  const theme = useTheme()
  const look = checkboxLook(theme, isChecked, isButton)
  return (
    <View style={style}>
      <ChoiceTile
        role="checkbox"
        unnamed="checkbox"
        {...tile}
        {...{ isChecked, isButton, look }}
        ids={{ target: testID, box: testID && `${testID}-box` }}
        mark={
          <CheckboxIcon
            testID="check-mark-icon"
            width={look.markSize}
            height={look.markSize}
            color={theme.checkboxCheckmarkColor}
            fillColor={theme.checkboxSelectedColor}
          />
        }
      />
      <FieldError message={errorText} />
    </View>
  )
}
