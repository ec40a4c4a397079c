/*
 * Draws large marks in a 32 by 32 box, each with a pale fill and a stronger line. `mark` sets the
 * shared line style, and a shape may replace it with a `strokeWidth` of its own.
 */
import { box } from '../box'
import { drop } from '../drop'
import { openIcon, type Shape } from '../icon'

// The colours are the surface's, so that callers can give their own `fill` and `stroke`.
const mark = (fill: string, stroke: string, shapes: Shape[]) =>
  openIcon({
    surface: { ...box(32, 32), fill, stroke },
    paint: { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' },
    shapes,
  })

/**
 * Centred in the 32-unit box: 5 + 22 / 2 = 16, both across and down.
 */
const square = { x: 5, y: 5, width: 22, height: 22, rx: 3 }

export const GlucoseIconLarge = mark('#FDD7DC', '#FC8E87', [`M16 4${drop}`])

export const KetonesIconLarge = mark('#E2F6FF', '#23AFFF', [`M16 4${drop}`])

export const WeightIconLarge = mark('#FFEACC', '#FF9500', [{ ...square, strokeWidth: 1.8 }, 'M13 10.5h6'])

export const IconBp = mark('#EFE7F4', '#9661B4', [square, 'M10.5 12h11M16.5 17h5'])

export const SymptomsIconLarge = mark('#C7EDD2', '#009C7A', [
  { cx: 16, cy: 16, r: 12 },
  { d: 'M16 10.5v11M10.5 16h11', strokeWidth: 3 },
])
