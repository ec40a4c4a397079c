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

/** Stands right of a field's frame. */
export const InlineDescription = styled(Base)(({ theme }) => ({
  ...sideText(theme, 'inputInlineDescription'),
  marginLeft: 10,
}))

/** Stands in a field's frame, right of what is typed. */
export const InsetText = styled(Base)(({ theme }) => ({
  ...sideText(theme, 'inputInsetText'),
  paddingVertical: 8,
  paddingHorizontal: 12,
}))
