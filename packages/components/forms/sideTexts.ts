import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { styled } from '../styled'
import { Base } from '../text/textFamily'
import { quoted } from '../text/typography'

const sideText = (theme: ThemeTokens, part: 'inputInlineDescription' | 'inputInsetText') => ({
  color: theme[`${part}Color`],
  fontFamily: quoted(theme[`${part}FontFamily`]),
  fontSize: theme[`${part}FontSize`],
  fontWeight: theme[`${part}FontWeight`],
  letterSpacing: theme.textLabelLetterSpacing,
  lineHeight: `${theme[`${part}LineHeight`]}px`,
})

/** A text after the frame of an `Input`. */
export const InlineDescription = styled(Base)(({ theme }) => ({
  ...sideText(theme, 'inputInlineDescription'),
  marginLeft: 10,
}))

/** A text inside the frame of an `Input`, after what is typed. */
export const InsetText = styled(Base)(({ theme }) => ({
  ...sideText(theme, 'inputInsetText'),
  paddingVertical: 8,
  paddingHorizontal: 12,
}))
