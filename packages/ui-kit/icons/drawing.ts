import { icon, type Shape } from '@zelto/icons/icon'
import { line } from '@zelto/icons/paints'
import { colors } from '../core/tokens'
import { type Outline, shapesOf } from './outlineShapes'

const SIZE = 24
const LINE_WIDTH = 1.5

interface LineIconOptions {
  parts: (Shape | Outline)[]
  height?: number
  /** For icons that callers can fill: the colour until they do so. */
  fill?: string
}

const lineIcon = ({ parts, height = SIZE, fill }: LineIconOptions) =>
  icon({
    surface: { viewBox: `0 0 ${SIZE} ${height}` },
    paint: line('currentColor', LINE_WIDTH),
    shapes: parts.flatMap(shapesOf),
    properties: { stroke: colors.gray900, width: SIZE, height, ...(fill && { secondColor: fill }) },
  })

/** An icon drawn in lines. It can combine outlines of the icon sets with shapes of our own. */
export const outline = (...parts: (Shape | Outline)[]) => lineIcon({ parts })

/** The same for a drawing that is higher than it is wide. */
export const tallOutline = (height: number, ...shapes: Shape[]) => lineIcon({ parts: shapes, height })

/** The same for closed shapes that callers can fill, by the `fill` of `Icon`. */
export const fillableOutline = (...shapes: Shape[]) => lineIcon({ parts: shapes, fill: 'none' })

/**
 * A part of an icon: a whole drawing made smaller by `scale`, with its centre at `x` and `y`. Its lines are as thick as
 * those of the icon around it.
 */
export const placed = (x: number, y: number, scale: number, ...parts: (Shape | Outline)[]): Shape => {
  const left = x - (SIZE / 2) * scale
  const top = y - (SIZE / 2) * scale
  return {
    transform: `translate(${left} ${top}) scale(${scale})`,
    shapes: parts.flatMap(shapesOf).map(shape => {
      const values = typeof shape === 'string' ? { d: shape } : shape
      // The transform also scales the width of the lines, so it is divided by the same factor.
      return { ...values, strokeWidth: Number(values.strokeWidth ?? LINE_WIDTH) / scale }
    }),
  }
}

/** A solid icon of the brand. Callers can change its colour by the `fill` of `Icon`. */
export const brandMark = (shape: Shape, { width, height }: { width: number; height: number }) =>
  icon({
    surface: { viewBox: `0 0 ${width} ${height}` },
    paint: { fill: 'currentColor', fillRule: 'evenodd' },
    shapes: [shape],
    properties: { fill: colors.blue500, width, height },
  })
