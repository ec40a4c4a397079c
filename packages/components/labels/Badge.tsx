/*
 * Draws a circle whose text scales with its diameter, and takes the fill from a small table of
 * names, from the caller's own colour or from the theme.
 */
import { primitives } from '@zelto/tokens/primitives'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { fontFamily } from '../text/typography'

const { phosphorousOrange900, calciumTeal900, magnesiumPink700 } = primitives.color
const COLORS = new Map([
  ['orange', phosphorousOrange900],
  ['blue', calciumTeal900],
  ['pink', magnesiumPink700],
])

interface Props {
  /** The diameter. */
  size?: number
  /**
   * Zero and an empty string still get a text element; only `undefined` leaves the circle without
   * one.
   */
  label?: string | number
  /** "orange", "blue", "pink", or any colour. */
  color?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A filled circle with a short text. */
export const Badge = ({ size = 24, label, color, containerStyle }: Props) => {
  const theme = useTheme()
  // "blue" becomes the tone from the table, while a colour such as "#333" isn't found there and is
  // used as it is. Without a colour, the theme decides.
  const filled = color ? (COLORS.get(color) ?? color) : theme.badgeDefaultBackgroundColor
  // At the default size of 24, the font size is 16 and the line height 24. A line as high as the
  // circle keeps the text in the middle.
  return (
    <View
      style={[
        {
          width: size,
          height: size,
          borderRadius: size,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: filled,
        },
        containerStyle,
      ]}
    >
      {label !== undefined && (
        <Base
          // The circle has a fixed size.
          allowFontScaling={false}
          style={{
            width: '100%',
            textAlign: 'center',
            textTransform: 'uppercase',
            color: theme.badgeDefaultTextColor,
            fontFamily: fontFamily(theme, 'badgeBaseText'),
            fontWeight: theme.badgeBaseTextFontWeight as TextStyle['fontWeight'],
            fontSize: (2 * size) / 3,
            lineHeight: size,
          }}
        >
          {label}
        </Base>
      )}
    </View>
  )
}
