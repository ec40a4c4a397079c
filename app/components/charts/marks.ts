// One path draws all dots or bars of a series: a chart then needs only a few elements.

export interface Place {
  x: number
  y: number
  /** The lower end of a bar. */
  from: number
  isHalf?: boolean
}

export const linePath = (places: Place[]) =>
  places.map(({ x, y }, index) => `${index ? 'L' : 'M'}${x},${y}`).join('')

/** Of a dot that would hide another one only the left half is drawn. */
export const dotsPath = (places: Place[], radius: number) =>
  places
    .map(({ x, y, isHalf }) => {
      const half = (height: number) => `a${radius},${radius} 0 0 0 0,${height}`
      return `M${x},${y - radius}${half(2 * radius)}${isHalf ? 'z' : half(-2 * radius)}`
    })
    .join('')

export const barsPath = (places: Place[], width: number) =>
  places.map(({ x, y, from }) => `M${x - width / 2},${y}h${width}V${from}h${-width}z`).join('')
