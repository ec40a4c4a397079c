import { type Shape } from '@zelto/icons/icon'

/** An icon as the two free icon sets in `outlines` have it: its SVG elements with their attributes. */
export type Outline = [tag: string, attributes: Record<string, string>][]

// The icon sets have two kinds of dots, of which each is a path of its own.

/** Whether a path is a line that is too short to be seen, such as "M12 8v.01". Only its round ends show, as a dot. */
const isLineDot = (path: string) => {
  const [_startX, _startY, ...lengths] = path.match(/\d*\.?\d+/g) ?? []
  return lengths.every(length => Number(length) < 0.1)
}

/** Whether a path is a circle with the radius 1, such as "M12 8a1 1 0 1 0 2 0a1 1 0 1 0 -2 0". */
const isCircleDot = (path: string) => /^M[\d.]+ [\d.]+a1 1 0 1 0 2 0a1 1 0 \d 0 -2 0$/.test(path)

const shapeOf = ([tag, { key: _key, ...attributes }]: Outline[number]): Shape => {
  if (tag === 'line') return `M${attributes.x1} ${attributes.y1}L${attributes.x2} ${attributes.y2}`

  // The sets draw lines with a width of 2. The kit's lines are thinner, and would make the first kind of dot too small, and
  // leave a hole in the second one.
  const { d: path } = attributes
  if (path && isLineDot(path)) return { d: path, strokeWidth: 2 }
  if (path && isCircleDot(path)) return { d: path, fill: 'currentColor' }
  // A shape needs no tag: its attributes tell a circle from a rectangle.
  return attributes
}

/** Turns an outline of an icon set into shapes. A shape of our own stays as it is. */
export const shapesOf = (part: Shape | Outline): Shape[] => (Array.isArray(part) ? part.map(shapeOf) : [part])
