// One path draws all dots or bars of a series: a chart then needs only a few elements.

export interface Place {
  x: number
  y: number
  /** The lower end of a bar. */
  from: number
  /** Draws only the left half of a dot, because a whole one would hide another dot at the same place. */
  isLeftHalf?: boolean
}

export const linePath = (places: Place[]) =>
  places.map(({ x, y }, index) => `${index ? 'L' : 'M'}${x},${y}`).join('')

/** Returns a path with a circle, or its left half, for each place. */
export const dotsPath = (places: Place[], radius: number) =>
  places
    .map(({ x, y, isLeftHalf }) => {
      const half = (height: number) => `a${radius},${radius} 0 0 0 0,${height}`
      return `M${x},${y - radius}${half(2 * radius)}${isLeftHalf ? 'z' : half(-2 * radius)}`
    })
    .join('')

/** The side of a square that is as large as a circle with a radius of 1. */
export const SQUARE_SIDE = Math.sqrt(Math.PI)

/** Returns a path with a square for each place, as large as a dot with this radius. */
export const squaresPath = (places: Place[], radius: number) => {
  const side = radius * SQUARE_SIDE
  const squares = places.map(({ x, y }) => ({ x, y: y - side / 2, from: y + side / 2 }))
  return barsPath(squares, side)
}

export const barsPath = (places: Place[], width: number) =>
  places.map(({ x, y, from }) => `M${x - width / 2},${y}h${width}V${from}h${-width}z`).join('')
