// The timeline of the treatment journey: a row with a circle for each stage, and a path from circle to circle.

/** The colour of the timeline as far as the patient has come … */
export const DONE_COLOR = '#017455'
/** … and from there on. */
export const OPEN_COLOR = '#D6D9DD'

/** The space between two rows. */
export const ROW_GAP = 72
const CORNER_RADIUS = ROW_GAP / 2

/** Where a row and its circle are on the timeline, in points. */
export interface RowPosition {
  top: number
  /** The centre of the circle. */
  x: number
  y: number
  radius: number
}

/** An SVG path that leads down from one circle, across in the gap between the rows, and down to the next circle. */
export const timelinePath = (from: RowPosition, to: RowPosition) => {
  const direction = Math.sign(to.x - from.x)
  // The "sweep" flag of an SVG arc says whether it turns clockwise.
  const [firstSweep, secondSweep] = direction > 0 ? [0, 1] : [1, 0]
  const corner = (sweep: number) =>
    `a${CORNER_RADIUS} ${CORNER_RADIUS} 0 0 ${sweep} ${direction * CORNER_RADIUS} ${CORNER_RADIUS}`
  return [
    `M${from.x} ${from.y + from.radius}V${to.top - ROW_GAP}`,
    `${corner(firstSweep)}H${to.x - direction * CORNER_RADIUS}${corner(secondSweep)}`,
    `V${to.y - to.radius}`,
  ].join('')
}
