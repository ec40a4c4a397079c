// The timeline is green as far as the patient has come, and grey from there on.
export const DONE_COLOR = '#017455'
export const OPEN_COLOR = '#D6D9DD'

/** Between the rows of the timeline. */
export const ROW_GAP = 72
const CORNER = ROW_GAP / 2

/** A row of the timeline with its circle, of which `x` and `y` are the centre. */
export interface Place {
  top: number
  x: number
  y: number
  radius: number
}

/** Down from one circle, across between the two rows, and down to the next circle. */
export const timelinePath = (from: Place, to: Place) => {
  const side = Math.sign(to.x - from.x)
  const [first, second] = side > 0 ? [0, 1] : [1, 0]
  const turn = (sweep: number) => `a${CORNER} ${CORNER} 0 0 ${sweep} ${side * CORNER} ${CORNER}`
  return [
    `M${from.x} ${from.y + from.radius}V${to.top - ROW_GAP}`,
    `${turn(first)}H${to.x - side * CORNER}${turn(second)}`,
    `V${to.y - to.radius}`,
  ].join('')
}
