import { type DimensionValue, type ViewProps, type ViewStyle } from 'react-native'
import {
  borderWidths,
  type BorderWidthToken,
  colors,
  type ColorToken,
  mapBorderRadiiValuesToSpacing,
  type RadiusToken,
  spacing,
} from './tokens'

// In the order in which they apply: a corner wins over its side, and a side over all corners.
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

export type RadiusProps = Partial<Record<keyof typeof CORNERS, RadiusToken>>

/** The radii of the four corners in points. */
export const radiusStyle = (props: RadiusProps): ViewStyle => {
  const style: Record<string, number> = {}
  for (const name of Object.keys(CORNERS) as (keyof typeof CORNERS)[]) {
    const token = props[name]
    for (const corner of token ? CORNERS[name] : [])
      style[`border${corner}Radius`] = mapBorderRadiiValuesToSpacing(token!)
  }
  return style
}

type Side = '' | 'Top' | 'Bottom'

/** Colours, border widths and radii are tokens, paddings units of the scale, sizes and offsets points. */
export interface BoxLook
  extends
    RadiusProps,
    Partial<Record<'backgroundColor' | `border${Side}Color`, ColorToken>>,
    Partial<Record<`border${Side}Width`, BorderWidthToken>>,
    Partial<Record<`padding${Side | 'Left' | 'Right' | 'Horizontal' | 'Vertical'}`, number>>,
    Pick<ViewStyle, 'position' | 'top' | 'right' | 'bottom' | 'left' | 'overflow' | 'opacity' | 'zIndex'>,
    Partial<Record<'width' | 'height' | `${'min' | 'max'}${'Width' | 'Height'}`, DimensionValue>> {
  /** Grows along the parent's main axis. */
  expand?: boolean
  /** Shrinks along it where there is too little room. */
  shrink?: boolean
}

export interface FlexLook extends BoxLook {
  direction?: ViewStyle['flexDirection']
  align?: ViewStyle['alignItems']
  justify?: ViewStyle['justifyContent']
  /** Between the children, in units. */
  gap?: number
  wrap?: ViewStyle['flexWrap']
}

type Convert = (value: never) => unknown
const colorOf = (token: ColorToken) => colors[token]
const widthOf = (token: BorderWidthToken) => borderWidths[token]
const same = (value: unknown) => value

const all = (names: string, convert: Convert) =>
  Object.fromEntries(names.split(' ').map(name => [name, [name, convert] as const]))

/** The style that each property sets, and how its value is found. */
const STYLES: Record<string, readonly [style: string, convert: Convert]> = {
  ...all('backgroundColor borderColor borderTopColor borderBottomColor', colorOf),
  ...all('borderWidth borderTopWidth borderBottomWidth', widthOf),
  ...all(
    'padding paddingHorizontal paddingVertical paddingTop paddingBottom paddingLeft paddingRight gap',
    spacing,
  ),
  ...all('position top right bottom left overflow opacity zIndex', same),
  ...all('width height minWidth minHeight maxWidth maxHeight', same),
  expand: ['flexGrow', Number],
  shrink: ['flexShrink', Number],
  direction: ['flexDirection', same],
  align: ['alignItems', same],
  justify: ['justifyContent', same],
  wrap: ['flexWrap', same],
}

/** Separates the look of a view from the properties of the platform's view. */
export const mapViewProps = (props: FlexLook & ViewProps) => {
  const styles: Record<string, unknown> = { ...radiusStyle(props) }
  const rest: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(props)) {
    const entry = STYLES[name]
    if (!entry && !(name in CORNERS)) rest[name] = value
    else if (entry && value !== undefined) styles[entry[0]] = entry[1](value as never)
  }
  return { styles: styles as ViewStyle, ...rest } as { styles: ViewStyle } & ViewProps
}
