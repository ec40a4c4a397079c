import { type Shape } from '@zelto/icons/icon'

/** An icon as the two free icon sets in `outlines` have it: its SVG elements with their attributes. */
export type Outline = [tag: string, attributes: Record<string, string>][]

/** What a path has in place of a dot: a line that is hardly longer than nothing, such as "M12 8v.01". */
const isTinyLine = (path: string) => {
  const [_x, _y, ...lengths] = path.match(/\d*\.?\d+/g) ?? []
  return lengths.every(length => Number(length) < 0.1)
}

/** What a path has in place of a larger dot: a circle with the radius 1. */
const isTinyCircle = (path: string) => /^M[\d.]+ [\d.]+a1 1 0 1 0 2 0a1 1 0 \d 0 -2 0$/.test(path)

const shapeOf = ([tag, { key: _key, ...attributes }]: Outline[number]): Shape => {
  if (tag === 'line') return `M${attributes.x1} ${attributes.y1}L${attributes.x2} ${attributes.y2}`

  // The sets are made for lines of the width 2, but ours are thinner. A dot would look too small with them, and a circle
  // of this size would show a hole.
  const { d: path } = attributes
  if (path && isTinyLine(path)) return { d: path, strokeWidth: 2 }
  if (path && isTinyCircle(path)) return { d: path, fill: 'currentColor' }
  // A shape needs no tag: its attributes tell a circle from a rectangle.
  return attributes
}

/** Turns an outline of an icon set into shapes. A shape of our own stays as it is. */
export const shapesOf = (part: Shape | Outline): Shape[] => (Array.isArray(part) ? part.map(shapeOf) : [part])
