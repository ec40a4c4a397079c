/** A circle of the timeline: its centre and its radius. */
export interface Place {
  x: number
  y: number
  radius: number
}

/** Down from one circle, across half-way between the two, and down to the next: with two round corners. */
export const timelinePath = (from: Place, to: Place) => {
  const top = from.y + from.radius
  const bottom = to.y - to.radius
  const corner = (bottom - top) / 2
  const side = Math.sign(to.x - from.x)
  const [first, second] = side > 0 ? [0, 1] : [1, 0]
  const turn = (sweep: number) => `a${corner} ${corner} 0 0 ${sweep} ${side * corner} ${corner}`
  return `M${from.x} ${top}${turn(first)}H${to.x - side * corner}${turn(second)}`
}
