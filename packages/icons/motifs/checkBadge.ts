import { type Shape } from '../icon'

const green = '#00AC47'

/** A white disc with a green ring, holding a check mark. A `check` without a fill takes that of the Svg element. */
export const checkBadge = (
  cx: number,
  cy: number,
  r: number,
  check: { fill?: string } = { fill: green },
): Shape[] => [
  { cx, cy, r, fill: 'white', stroke: green, strokeWidth: 3 },
  {
    d: 'M-6.66-.84-2.81 3 6.6-7.28a1.9 1.9 0 0 1 2.8 2.56L-1.35 7.03a1.9 1.9 0 0 1-2.74.06L-9.34 1.84a1.9 1.9 0 0 1 2.68-2.68z',
    fillRule: 'evenodd',
    transform: `translate(${cx} ${cy}) scale(${r / 18})`,
    ...check,
  },
]
