import { type TextStyle } from 'react-native'
import {
  colors,
  type ColorToken,
  type FamilyToken,
  fonts,
  type TypeScale,
  type WeightToken,
} from '../../core/tokens'

/** The properties of kit texts that decide their style. */
export interface TextLook extends Pick<TextStyle, 'textAlign' | 'textDecorationLine' | 'textTransform'> {
  color?: ColorToken
  family?: FamilyToken
  /** The size of the letters and the height of the lines. */
  typeScale?: TypeScale
  weight?: WeightToken
  textDecorationColor?: ColorToken
}

/** The look of a kit text that names none. `mapTextProps` itself adds no defaults: `createText` passes these to it. */
export const TEXT_DEFAULT_STYLES = {
  color: 'black',
  family: 'standard',
  typeScale: 'bodyMedium',
  weight: 'regular',
} satisfies TextLook

/** Separates the properties of a text into its `styles` and those that React Native's text takes as they are. */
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
}: Props) => {
  const styles: TextStyle = {
    color: color && colors[color],
    fontFamily: family && fonts.family[family],
    ...(typeScale && fonts.scales[typeScale]),
    fontWeight: weight && fonts.weight[weight],
    textAlign,
    textDecorationColor: textDecorationColor && colors[textDecorationColor],
    textDecorationLine,
    textTransform,
  }
  return { ...rest, styles }
}
