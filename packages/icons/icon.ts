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

/** A text is a path with the paint that the drawing's shapes share. */
export type Shape = string | PathProps | CircleProps | RectProps

export interface Drawing {
  /** Fixed values of the surface. Without a view box the shapes keep their size, however large the surface is. */
  surface?: SvgProps
  /** What the shapes have in common. What neither they nor this say comes from the surface. */
  paint?: PathProps
  shapes: Shape[]
  /** The properties that the icon heeds, with their defaults. */
  properties?: LegacyIconProps & { fill?: string }
  /** An empty text and a zero count as unset, too. */
  emptyIsUnset?: boolean
}

// What callers can change reaches the shapes through the surface: the main colour as "currentColor", a second one as
// the fill that they inherit. So the shapes themselves never change, and are made once.
const surfaceNames: Record<string, string> = {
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
    const heeded: Record<string, unknown> = {}
    for (const [name, preset] of Object.entries(properties)) {
      const value = others[name]
      const isUnset = value === undefined || (emptyIsUnset && !value)
      heeded[surfaceNames[name] ?? name] = isUnset ? preset : value
      delete others[name]
    }
    return createElement(Svg, { fill: 'none', ...surface, ...(isOpen && others), ...heeded }, ...drawn)
  }
}

/** An icon that heeds the properties named in its drawing, and no others. */
export const icon = (drawing: Drawing) => draw(drawing, false)

/** An icon that hands every other property on to its surface, in place of what the drawing says there. */
export const openIcon = (drawing: Drawing): ((props: LegacyIconProps & SvgProps) => ReactElement) =>
  draw(drawing, true)
