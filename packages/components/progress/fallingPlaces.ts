import { type Place } from '@zelto/platform/repeatedMovement'

interface Fall {
  /** Where it begins, as a share of the height. */
  start: number
  /** How far it drifts to the side, as a share of the width. */
  sway: number
  /** At the beginning and in the middle of its way. */
  angles: readonly [number, number]
}

/** A piece falls out of the area, goes on at the top, and ends where it began. */
export const fallingPlaces = (
  { start, sway, angles: [first, second] }: Fall,
  width: number,
  height: number,
) => {
  const way = height + 50
  const top = start * height
  const place = (at: number, y: number): Place => {
    const drift = 1 - Math.abs(2 * at - 1)
    return { at, y, x: drift * sway * width, angle: first + drift * (second - first) }
  }
  const bottomAt = 1 - top / way
  return [
    place(0, top),
    place(bottomAt, way),
    place(bottomAt, 0),
    place(0.5, (top + way / 2) % way),
    place(1, top),
  ].sort((one, other) => one.at - other.at)
}
