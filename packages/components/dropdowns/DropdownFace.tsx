/*
 * Draws a dropdown's field as a row with the text on the left and arrows on the right, styled by
 * the theme's input tokens. It keeps no state and handles no press: the component around it does
 * both and passes in the text and the focus.
 */
import { UpDownArrowsIcon } from '@zelto/icons/svgIconsIndex'
import { fieldOutline } from '@zelto/theme/fieldOutline'
import { Text } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { fontFamily } from '../text/typography'

interface Props {
  text: string
  isFocused?: boolean
}

/** The part of a dropdown that is always visible. `text` is the selected option, or the placeholder. */
export const DropdownFace = ({ text, isFocused = false }: Props) => {
  const theme = useTheme()
  // The text takes the width that the icon leaves. The row has a minimum height, not a fixed one,
  // so it can grow with text that wraps.
  return (
    <Row
      style={{
        minHeight: 44,
        paddingHorizontal: 12,
        borderWidth: theme.inputBorderWidth,
        borderColor: isFocused ? theme.inputFocusColor : theme.inputBorderColor,
        ...(isFocused && fieldOutline(theme.inputFocusColor)),
        borderRadius: theme.inputBorderRadius,
        backgroundColor: theme.inputBackgroundColor,
      }}
    >
      <Text
        style={{
          flex: 1,
          paddingVertical: 6,
          paddingRight: 12,
          color: theme.inputColor,
          fontFamily: fontFamily(theme, 'input'),
          fontSize: theme.inputFontSize,
        }}
      >
        {text}
      </Text>
      <UpDownArrowsIcon />
    </Row>
  )
}
