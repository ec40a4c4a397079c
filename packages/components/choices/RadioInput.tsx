import { iconNamed } from '@zelto/icons/iconNamed'
import { createElement } from 'react'
import { View } from 'react-native'
import { useTheme } from '../styled'
import { radioLook, type RadioSize } from './choiceLook'
import { type ChoiceProps, ChoiceTile } from './ChoiceTile'

export interface RadioInputProps extends ChoiceProps {
  size?: RadioSize
  /** The name of an icon beside the label. */
  icon?: string
  id?: string
}

export const RadioInput = ({
  isChecked = false,
  isButton = false,
  size = 'medium',
  icon,
  id,
  testID,
  style,
  ...tile
}: RadioInputProps) => {
  const theme = useTheme()
  const look = radioLook(theme, isChecked, isButton, size)
  const { markSize, iconSize } = look
  const picture = iconNamed(icon)
  return (
    <ChoiceTile
      role="radio"
      unnamed="radioBtn"
      {...tile}
      {...{ isChecked, isButton, look }}
      tileStyle={style}
      ids={{ tileId: id, tile: testID, box: testID && `${testID}-button` }}
      icon={
        picture && (
          <View
            style={{
              alignItems: 'center',
              justifyContent: 'center',
              width: iconSize,
              height: iconSize,
              marginRight: look.box.marginRight,
            }}
          >
            {createElement(picture)}
          </View>
        )
      }
      mark={
        <View
          testID={testID && `${testID}-button-inner`}
          style={{
            width: markSize,
            height: markSize,
            borderRadius: markSize,
            backgroundColor: theme.radioInputSelectedColor,
          }}
        />
      }
    />
  )
}
