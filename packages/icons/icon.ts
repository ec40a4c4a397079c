import {
  Circle,
  type CircleProps,
  ClipPath,
  Defs,
  Ellipse,
  type EllipseProps,
  Group,
  type GroupProps,
  LinearGradient,
  type LinearGradientProps,
  Path,
  type PathProps,
  RadialGradient,
  type RadialGradientProps,
  Rect,
  type RectProps,
  Stop,
  type StopProps,
  Svg,
  type SvgProps,
} from '@zelto/platform/drawing'
import { createElement, type ElementType, type ReactElement } from 'react'
import { type LegacyIcon, type LegacyIconProps } from './LegacyIconProps'

/** Shapes with common properties, such as a transform, an opacity or a clip. */
type ShapeGroup = GroupProps & { shapes: Shape[] }

/** A text is the `d` of a path. */
export type Shape = string | PathProps | CircleProps | EllipseProps | RectProps | ShapeGroup

/** Something that shapes refer to as `url(#id)`. In a browser the ids of all drawings must differ. */
type Definition = { id: string } & (
  | { clip: Shape[] }
  | ((LinearGradientProps | RadialGradientProps) & { stops: StopProps[] })
)

export interface Drawing {
  /** Fixed properties of the Svg element. Without a view box the shapes don't scale with it. */
  surface?: SvgProps
  /** The properties that all shapes share. They inherit all others from the Svg element. */
  paint?: PathProps
  shapes: Shape[]
  definitions?: Definition[]
  /** The properties that callers can set, with their defaults. */
  properties?: LegacyIconProps
  /** The defaults also replace empty texts and zeros. */
  emptyIsUnset?: boolean
}

// Callers' colours are set on the Svg element: the shapes refer to the main colour as "currentColor", and inherit a
// second one as their fill. So the shapes themselves never change, and are created only once.
const svgPropertyNames: Record<string, string> = {
  stroke: 'color',
  fill: 'color',
  secondColor: 'fill',
  fillColor: 'fill',
}

const elementFor = (values: object): ElementType => {
  if ('d' in values) return Path
  if ('r' in values) return Circle
  return 'cx' in values ? Ellipse : Rect
}

const drawShape = (shape: Shape, paint?: PathProps): ReactElement => {
  const values = typeof shape === 'string' ? { d: shape } : shape
  if ('shapes' in values) {
    const { shapes, ...group } = values
    return createElement(Group, group, ...shapes.map(part => drawShape(part, paint)))
  }
  return createElement(elementFor(values), { ...paint, ...values })
}

const define = (definition: Definition) => {
  if ('clip' in definition)
    return createElement(ClipPath, { id: definition.id }, ...definition.clip.map(shape => drawShape(shape)))
  const { stops, ...gradient } = definition
  const element: ElementType = 'r' in gradient ? RadialGradient : LinearGradient
  return createElement(
    element,
    { gradientUnits: 'userSpaceOnUse', ...gradient },
    ...stops.map(stop => createElement(Stop, stop)),
  )
}

const drawAll = ({ shapes, paint, definitions }: Drawing) => [
  ...shapes.map(shape => drawShape(shape, paint)),
  ...(definitions ? [createElement(Defs, {}, ...definitions.map(define))] : []),
]

const draw = (drawing: Drawing, isOpen: boolean): LegacyIcon => {
  const { surface, properties = {}, emptyIsUnset } = drawing
  let drawn: ReactElement[] | undefined

  return props => {
    drawn ??= drawAll(drawing)
    const others: Record<string, unknown> = { ...props }
    const used: Record<string, unknown> = {}
    for (const [name, preset] of Object.entries(properties)) {
      const value = others[name]
      const isUnset = value === undefined || (emptyIsUnset && !value)
      used[svgPropertyNames[name] ?? name] = isUnset ? preset : value
      delete others[name]
    }
    return createElement(Svg, { fill: 'none', ...surface, ...(isOpen && others), ...used }, ...drawn)
  }
}

/** An icon that uses only the properties named in its drawing. */
export const icon = (drawing: Drawing) => draw(drawing, false)

/** An icon that also passes all other properties to its Svg element, where they override those of the drawing. */
export const openIcon = (drawing: Drawing): ((props: LegacyIconProps & SvgProps) => ReactElement) =>
  draw(drawing, true)
