import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle } from 'react-native'
import { fontFamily } from '../text/typography'

/** The part of a token's name that stands for the intent: `calloutDangerFontColor`. */
const TOKEN_PARTS = {
  default: 'Default',
  success: 'Success',
  danger: 'Danger',
  warning: 'Warning',
  info: 'Info',
  offer: 'Info',
} as const

/** An "offer" is about nothing that has happened: it is white like a card, with a title and buttons in the colour of "info". */
export type CalloutIntent = keyof typeof TOKEN_PARTS

/** Returns the colours of a callout. A back end may send the intent in capitals. An unknown one gets the neutral colours. */
export const getCalloutColors = (theme: ThemeTokens, intent: CalloutIntent) => {
  const part = TOKEN_PARTS[String(intent).toLowerCase() as CalloutIntent] ?? TOKEN_PARTS.default
  return {
    text: theme[`callout${part}FontColor`],
    button: theme[`callout${part}ButtonColor`],
    background: theme[`callout${part}BackgroundColor`],
    borderWidth: theme[`callout${part}BorderWidth`],
    // The base theme has only one for "default", the only intent with a border. The theme of a website may have others.
    border: theme[`callout${part}BorderColor` as 'calloutDefaultBorderColor'],
  }
}

export const getCalloutTextStyle = (
  theme: ThemeTokens,
  intent: CalloutIntent,
  text: 'Title' | 'Description',
): TextStyle => ({
  color:
    intent === 'offer' && text === 'Description'
      ? theme.textHelperTextColor
      : getCalloutColors(theme, intent).text,
  fontFamily: fontFamily(theme, 'calloutBaseText'),
  fontWeight: theme[`calloutBase${text}FontWeight`] as TextStyle['fontWeight'],
  fontSize: theme[`calloutBase${text}FontSize`],
  lineHeight: theme[`calloutBase${text}LineHeight`],
})
