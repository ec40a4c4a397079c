/*
 * Defines five icons of 32 by 32 that share rounded lines of 2 and differ in colours and shapes.
 * Each passes through mark, which puts the colours on the surface and the line style in the paint.
 */
import { box } from '../box'
import { openIcon, type Shape } from '../icon'
import { bathroomScale, bloodPressureMonitor } from '../motifs/biomarkerDevices'
import { drop } from '../motifs/drop'

// The colours are the surface's, so that callers can give their own `fill` and `stroke`.
const mark = (fill: string, stroke: string, shapes: Shape[]) =>
  openIcon({
    surface: { ...box(32, 32), fill, stroke },
    paint: { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' },
    shapes,
  })

/**
 * From the tip at 4 the drop reaches to about 27.7, which leaves room for half the line's width at
 * both ends.
 */
export const GlucoseIconLarge = mark('#FDD7DC', '#FC8E87', [`M16 4${drop}`])

export const KetonesIconLarge = mark('#E2F6FF', '#23AFFF', [`M16 4${drop}`])

export const WeightIconLarge = mark('#FFEACC', '#FF9500', bathroomScale)

export const IconBp = mark('#EFE7F4', '#9661B4', bloodPressureMonitor)

/**
 * The plus has its own width of 3, so it stands out from the circle's line of 2.
 */
export const SymptomsIconLarge = mark('#C7EDD2', '#009C7A', [
  { cx: 16, cy: 16, r: 12 },
  { d: 'M16 10.5v11M10.5 16h11', strokeWidth: 3 },
])
