import { icon, type Shape } from '@zelto/icons/icon'
import { line } from '@zelto/icons/paints'
import { colors } from '../core/tokens'

/** A drawing of one of the sets in `outlines`: names of elements with their properties. */
export type Outline = [tag: string, properties: Record<string, string>][]

// The sets draw their dots for lines of 2, as points or as small circles. Thinner lines would leave a hole in a circle.
const isPoint = (path: string) => /^M[\d.]+ [\d.]+[hvl](0 )?-?\.0\d+( 0)?$/.test(path)
const isDisc = (path: string) => /^M[\d.]+ [\d.]+a1 1 0 1 0 2 0a1 1 0 . 0 -2 0$/.test(path)

const shapeOf = ([tag, { key: _key, ...values }]: Outline[number]): Shape => {
  if (tag === 'line') return `M${values.x1} ${values.y1}L${values.x2} ${values.y2}`
  const { d } = values
  if (d && isPoint(d)) return { d, strokeWidth: 2 }
  return d && isDisc(d) ? { d, fill: 'currentColor' } : values
}

const shapesOf = (part: Shape | Outline) => (Array.isArray(part) ? part.map(shapeOf) : [part])

const LINE = 1.5

const lines = (parts: (Shape | Outline)[], height = 24, properties?: { secondColor: string }) =>
  icon({
    surface: { viewBox: `0 0 24 ${height}` },
    paint: line('currentColor', LINE),
    shapes: parts.flatMap(shapesOf),
    properties: { stroke: colors.gray900, width: 24, height, ...properties },
  })

/** An outline in lines of 1.5. */
export const outline = (...parts: (Shape | Outline)[]) => lines(parts)
/** The same for a box that isn't 24 high. */
export const tallOutline = (height: number, ...shapes: Shape[]) => lines(shapes, height)

/** An outline of closed shapes, which callers can fill. */
export const fillableOutline = (...shapes: Shape[]) => lines(shapes, 24, { secondColor: 'none' })

/** A smaller drawing with its centre at x and y. Its lines are as heavy as all others. */
export const placed = (x: number, y: number, scale: number, ...parts: (Shape | Outline)[]): Shape => ({
  transform: `translate(${x - 12 * scale} ${y - 12 * scale}) scale(${scale})`,
  shapes: parts.flatMap(shapesOf).map(shape => {
    const values = typeof shape === 'string' ? { d: shape } : shape
    return { ...values, strokeWidth: Number(values.strokeWidth ?? LINE) / scale }
  }),
})

/** A solid drawing of the brand. */
export const brandMark = (shape: Shape, width: number, height: number) =>
  icon({
    surface: { viewBox: `0 0 ${width} ${height}` },
    paint: { fill: 'currentColor', fillRule: 'evenodd' },
    shapes: [shape],
    properties: { fill: colors.blue500, width, height },
  })
