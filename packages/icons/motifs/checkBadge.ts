import { type Shape } from '../icon'
import { checkMark } from './checkMark'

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
    d: checkMark,
    fillRule: 'evenodd',
    transform: `translate(${cx} ${cy}) scale(${r / 18})`,
    ...check,
  },
]
