import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ComponentProps } from 'react'
import { type TextStyle } from 'react-native'
import { useTheme } from '../styled'
import { BodySpaced } from '../text/textFamily'

export interface MenuItemTextLook {
  /** Strikes the text through and makes it pale, for something that is done. */
  hasStrike?: boolean
  textSize?: 'Small' | 'Large'
}

interface TextProps extends ComponentProps<typeof BodySpaced>, MenuItemTextLook {
  /** Makes the text small and pale, for a subtitle. Its size then doesn't depend on `textSize`. */
  lightSubtitleValue?: boolean
}

const getColor = (theme: ThemeTokens, { hasStrike, lightSubtitleValue }: TextProps) => {
  if (hasStrike) return theme.textColorDisabled
  return lightSubtitleValue ? theme.textColorSubtitle : theme.textBodySpacedColor
}

const getFontSize = (theme: ThemeTokens, { textSize, lightSubtitleValue }: TextProps) => {
  if (lightSubtitleValue || textSize === 'Small') return theme.textBodySpacedSmallFontSize
  return textSize === 'Large' ? theme.textLabelLargeFontSize : theme.textBodySpacedFontSize
}

/** A text in a `MenuItem`. */
export const MenuItemText = ({ hasStrike, textSize, lightSubtitleValue, style, ...rest }: TextProps) => {
  const theme = useTheme()
  const textStyle: TextStyle = {
    color: getColor(theme, { hasStrike, lightSubtitleValue }),
    fontSize: getFontSize(theme, { textSize, lightSubtitleValue }),
    textDecorationLine: hasStrike ? 'line-through' : 'none',
  }
  return <BodySpaced {...rest} style={[textStyle, style]} />
}

/** The same in bold. A text that is struck through isn't bold. */
export const MenuItemTextBold = ({ style, ...rest }: TextProps) => (
  <MenuItemText {...rest} style={[!rest.hasStrike && { fontWeight: 'bold' }, style]} />
)
