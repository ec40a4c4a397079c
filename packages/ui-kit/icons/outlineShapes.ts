import { type Shape } from '@zelto/icons/icon'

/**
 * An icon as the two free icon sets in `outlines` have it: its SVG elements with their attributes, among them a `key` for React.
 */
export type Outline = [tag: string, attributes: Record<string, string>][]

/** Whether a path draws a dot by a line that is too short to be seen, such as "M12 8v.01". Only its round ends show. */
const isLineDot = (path: string) => {
  const [_startX, _startY, ...lengths] = path.match(/\d*\.?\d+/g) ?? []
  return lengths.every(length => Number(length) < 0.1)
}

/** Whether a path draws a dot by a circle with the radius 1, such as "M12 8a1 1 0 1 0 2 0a1 1 0 1 0 -2 0". */
const isCircleDot = (path: string) => /^M[\d.]+ [\d.]+a1 1 0 1 0 2 0a1 1 0 \d 0 -2 0$/.test(path)

const shapeOf = ([tag, { key: _key, ...attributes }]: Outline[number]): Shape => {
  if (tag === 'line') return `M${attributes.x1} ${attributes.y1}L${attributes.x2} ${attributes.y2}`

  // The icon sets are made for lines with a width of 2, but the kit draws thinner ones.
  const { d: path } = attributes
  // With a thinner line, this dot would be too small.
  if (path && isLineDot(path)) return { d: path, strokeWidth: 2 }
  // With a thinner line, this dot would have a hole.
  if (path && isCircleDot(path)) return { d: path, fill: 'currentColor' }
  // A shape needs no tag: its attributes tell a circle from a rectangle.
  return attributes
}

/** Turns an outline of an icon set into shapes. A shape of our own stays as it is. */
export const shapesOf = (part: Shape | Outline): Shape[] => (Array.isArray(part) ? part.map(shapeOf) : [part])
