import { type DimensionValue, type ViewProps, type ViewStyle } from 'react-native'
import { isRadiusName, type RadiusProps, radiusStyle } from './radiusStyle'
import { borderWidths, type BorderWidthToken, colors, type ColorToken, spacing } from './tokens'

type Side = '' | 'Top' | 'Bottom'

/** Colours, border widths and radii are tokens, and paddings units of the spacing scale. Sizes and offsets are points. */
export interface BoxLook
  extends
    RadiusProps,
    Partial<Record<'backgroundColor' | `border${Side}Color`, ColorToken>>,
    Partial<Record<`border${Side}Width`, BorderWidthToken>>,
    Partial<Record<`padding${Side | 'Left' | 'Right' | 'Horizontal' | 'Vertical'}`, number>>,
    Pick<
      ViewStyle,
      'position' | 'top' | 'right' | 'bottom' | 'left' | 'overflow' | 'opacity' | 'zIndex' | 'boxShadow'
    >,
    Pick<ViewStyle, `outline${'Style' | 'Width' | 'Offset' | 'Color'}`>,
    Partial<Record<'width' | 'height' | `${'min' | 'max'}${'Width' | 'Height'}`, DimensionValue>> {
  /** Grows along the main axis of its parent. */
  expand?: boolean
  /** Shrinks along the main axis of its parent if there is too little room. */
  shrink?: boolean
}

export interface FlexLook extends BoxLook {
  direction?: ViewStyle['flexDirection']
  align?: ViewStyle['alignItems']
  justify?: ViewStyle['justifyContent']
  /** Between the children, in units of the spacing scale. */
  gap?: number
  wrap?: ViewStyle['flexWrap']
}

const toColor = (token: ColorToken) => colors[token]
const toBorderWidth = (token: BorderWidthToken) => borderWidths[token]
const unchanged = (value: unknown) => value

type StyleName = Exclude<keyof FlexLook, keyof RadiusProps>

/**
 * All properties that are styles, with what turns their values into those of React Native. The type finds a missing one.
 */
const CONVERTERS: Record<StyleName, (value: never) => unknown> = {
  backgroundColor: toColor,
  borderColor: toColor,
  borderTopColor: toColor,
  borderBottomColor: toColor,
  borderWidth: toBorderWidth,
  borderTopWidth: toBorderWidth,
  borderBottomWidth: toBorderWidth,
  padding: spacing,
  paddingHorizontal: spacing,
  paddingVertical: spacing,
  paddingTop: spacing,
  paddingBottom: spacing,
  paddingLeft: spacing,
  paddingRight: spacing,
  gap: spacing,
  position: unchanged,
  top: unchanged,
  right: unchanged,
  bottom: unchanged,
  left: unchanged,
  overflow: unchanged,
  opacity: unchanged,
  zIndex: unchanged,
  boxShadow: unchanged,
  outlineStyle: unchanged,
  outlineWidth: unchanged,
  outlineOffset: unchanged,
  outlineColor: unchanged,
  width: unchanged,
  height: unchanged,
  minWidth: unchanged,
  minHeight: unchanged,
  maxWidth: unchanged,
  maxHeight: unchanged,
  // As `flexGrow`, true becomes 1.
  expand: Number,
  shrink: Number,
  direction: unchanged,
  align: unchanged,
  justify: unchanged,
  wrap: unchanged,
}

/** The styles that have another name in React Native. */
const PLATFORM_NAMES: Partial<Record<StyleName, keyof ViewStyle>> = {
  expand: 'flexGrow',
  shrink: 'flexShrink',
  direction: 'flexDirection',
  align: 'alignItems',
  justify: 'justifyContent',
  wrap: 'flexWrap',
}

const isStyleName = (name: string): name is StyleName => name in CONVERTERS

/** Separates the properties of a view into its `styles` and those that React Native's view takes as they are. */
export const mapViewProps = (props: FlexLook & ViewProps) => {
  const styles: Record<string, unknown> = { ...radiusStyle(props) }
  const rest: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(props)) {
    if (isRadiusName(name)) continue
    if (!isStyleName(name)) rest[name] = value
    else if (value !== undefined) styles[PLATFORM_NAMES[name] ?? name] = CONVERTERS[name](value as never)
  }
  return { styles: styles as ViewStyle, ...rest } as { styles: ViewStyle } & ViewProps
}
