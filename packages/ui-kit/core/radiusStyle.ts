import { type ViewStyle } from 'react-native'
import { mapBorderRadiiValuesToSpacing, type RadiusToken } from './tokens'

/**
 * The corners that each property rounds. If two properties round the same corner, the one further down wins: a single
 * corner over its side, and a side over `borderRadius`.
 */
const CORNERS = {
  borderRadius: ['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'],
  borderLeftRadius: ['TopLeft', 'BottomLeft'],
  borderRightRadius: ['TopRight', 'BottomRight'],
  borderTopRadius: ['TopLeft', 'TopRight'],
  borderBottomRadius: ['BottomLeft', 'BottomRight'],
  borderTopLeftRadius: ['TopLeft'],
  borderTopRightRadius: ['TopRight'],
  borderBottomLeftRadius: ['BottomLeft'],
  borderBottomRightRadius: ['BottomRight'],
} as const

type RadiusName = keyof typeof CORNERS
export type RadiusProps = Partial<Record<RadiusName, RadiusToken>>

export const isRadiusName = (name: string): name is RadiusName => name in CORNERS

/** The style for rounded corners: the radius of each corner, in points. */
export const radiusStyle = (props: RadiusProps): ViewStyle => {
  const style: Record<string, number> = {}
  for (const name of Object.keys(CORNERS) as RadiusName[]) {
    const token = props[name]
    if (!token) continue
    for (const corner of CORNERS[name]) style[`border${corner}Radius`] = mapBorderRadiiValuesToSpacing(token)
  }
  return style
}
