import { type ViewStyle } from 'react-native'

/** The widest that a tooltip may be, in points. */
export const TOOLTIP_MAX_WIDTH = 200

/** The side of a tooltip that has the arrow, by where the tooltip is. */
export const LOCATION_TO_ARROW = { above: 'bottom', below: 'top', left: 'right', right: 'left' } as const

export type ArrowSide = (typeof LOCATION_TO_ARROW)[keyof typeof LOCATION_TO_ARROW]

const HALF_BASE = 6
const DEPTH = 4

const across = {
  borderLeftWidth: HALF_BASE,
  borderRightWidth: HALF_BASE,
  left: '50%',
  marginLeft: -HALF_BASE,
} as const
const along = {
  borderTopWidth: HALF_BASE,
  borderBottomWidth: HALF_BASE,
  top: '50%',
  marginTop: -HALF_BASE,
} as const

/** The triangle is one coloured border of an empty view: which border, and where the view is. */
const ARROWS = {
  top: { colored: 'borderBottomColor', place: { ...across, bottom: '100%' } },
  bottom: { colored: 'borderTopColor', place: { ...across, top: '100%' } },
  left: { colored: 'borderRightColor', place: { ...along, right: '100%' } },
  right: { colored: 'borderLeftColor', place: { ...along, left: '100%' } },
} satisfies Record<ArrowSide, { colored: keyof ViewStyle; place: ViewStyle }>

/** The style of the arrow: a triangle that points outwards from the middle of the given side. */
export const arrowStyle = (side: ArrowSide, color: string): ViewStyle => ({
  position: 'absolute',
  width: 0,
  height: 0,
  borderWidth: DEPTH,
  borderColor: 'transparent',
  ...ARROWS[side].place,
  [ARROWS[side].colored]: color,
})
