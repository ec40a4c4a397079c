import { line } from 'd3-shape'

// One path draws all dots or bars of a series: a chart then needs only a few elements.

/** `from` is the lower end of a bar. */
export interface Place {
  x: number
  y: number
  from: number
}

export const linePath = (places: Place[]) =>
  line<Place>(
    ({ x }) => x,
    ({ y }) => y,
  )(places) ?? ''

export const dotsPath = (places: Place[], radius: number) =>
  places
    .map(
      ({ x, y }) =>
        `M${x - radius},${y}a${radius},${radius} 0 1 0 ${2 * radius},0a${radius},${radius} 0 1 0 ${-2 * radius},0`,
    )
    .join('')

export const barsPath = (places: Place[], width: number) =>
  places.map(({ x, y, from }) => `M${x - width / 2},${y}h${width}V${from}h${-width}z`).join('')
