import { type TextStyle } from 'react-native'
import {
  colors,
  type ColorToken,
  type FamilyToken,
  fonts,
  type TypeScale,
  type WeightToken,
} from '../../core/tokens'

export interface TextLook extends Pick<TextStyle, 'textAlign' | 'textDecorationLine' | 'textTransform'> {
  color?: ColorToken
  family?: FamilyToken
  typeScale?: TypeScale
  weight?: WeightToken
  textDecorationColor?: ColorToken
}

export const TEXT_DEFAULT_STYLES = {
  color: 'black',
  family: 'standard',
  typeScale: 'bodyMedium',
  weight: 'regular',
} satisfies TextLook

/** Separates the look of a text from the properties of the platform's text. */
export const mapTextProps = <Props extends TextLook>({
  color,
  family,
  typeScale,
  weight,
  textAlign,
  textDecorationColor,
  textDecorationLine,
  textTransform,
  ...rest
}: Props) => ({
  ...rest,
  styles: {
    ...(color && { color: colors[color] }),
    ...(family && { fontFamily: fonts.family[family] }),
    ...(typeScale && fonts.scales[typeScale]),
    ...(weight && { fontWeight: fonts.weight[weight] }),
    textAlign,
    ...(textDecorationColor && { textDecorationColor: colors[textDecorationColor] }),
    textDecorationLine,
    textTransform,
  } as TextStyle,
})
