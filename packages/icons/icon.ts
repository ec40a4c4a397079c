import {
  Circle,
  type CircleProps,
  Path,
  type PathProps,
  Rect,
  type RectProps,
  Svg,
  type SvgProps,
} from '@zelto/platform/drawing'
import { createElement, type ElementType, type ReactElement } from 'react'
import { type LegacyIcon, type LegacyIconProps } from './LegacyIconProps'

/** A text is the `d` of a path. */
export type Shape = string | PathProps | CircleProps | RectProps

export interface Drawing {
  /** Fixed properties of the Svg element. Without a view box the shapes don't scale with it. */
  surface?: SvgProps
  /** The properties that all shapes share. They inherit all others from the Svg element. */
  paint?: PathProps
  shapes: Shape[]
  /** The properties that callers can set, with their defaults. */
  properties?: LegacyIconProps & { fill?: string }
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

const drawShape = (shape: Shape, paint?: PathProps) => {
  const values = typeof shape === 'string' ? { d: shape } : shape
  const element: ElementType = 'd' in values ? Path : 'r' in values ? Circle : Rect
  return createElement(element, { ...paint, ...values })
}

const draw = (drawing: Drawing, isOpen: boolean): LegacyIcon => {
  const { surface, paint, shapes, properties = {}, emptyIsUnset } = drawing
  let drawn: ReactElement[] | undefined

  return props => {
    drawn ??= shapes.map(shape => drawShape(shape, paint))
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
