import { type Place } from '@zelto/platform/repeatedMovement'

interface Fall {
  /** The height at which the piece starts, as a share of the area's height. */
  start: number
  /** How far the piece drifts to the side, as a share of the area's width. */
  sway: number
  /** The angle of the piece at the start and in the middle of its path. */
  angles: readonly [number, number]
}

/** Returns the path of a piece: it falls out of the area, continues at the top, and ends where it started. */
export const fallingPlaces = (
  { start, sway, angles: [first, second] }: Fall,
  width: number,
  height: number,
) => {
  // Pieces disappear completely before they continue at the top.
  const distance = height + 50
  const top = start * height
  const place = (at: number, y: number): Place => {
    const drift = 1 - Math.abs(2 * at - 1)
    return { at, y, x: drift * sway * width, angle: first + drift * (second - first) }
  }
  const bottomAt = 1 - top / distance
  return [
    place(0, top),
    place(bottomAt, distance),
    place(bottomAt, 0),
    place(0.5, (top + distance / 2) % distance),
    place(1, top),
  ].sort((one, other) => one.at - other.at)
}
