/*
 * Draws a plate with fork and knife on a striped cloth, painted from back to front.
 */
import { icon } from '../icon'
import { line } from '../paints'
import { soft } from './soft'

const plate = { cx: 122, cy: 98, r: 78 }
/**
 * The light of the rim gathers at the upper left and that of the middle at the lower right, which
 * makes the middle look sunken.
 */
const middle = { ...plate, r: 53 }

export const EmptyPlate = icon({
  surface: { viewBox: '0 0 312 200' },
  shapes: [
    { x: 4, y: 12, width: 304, height: 176, rx: 20, fill: '#A77DC3' },
    { d: 'M4 40h304v10H4zM4 150h304v10H4z', fill: '#B48ACE' },
    // The plate and its shadow.
    soft({ ...plate, r: 88 }, 126, 108, 0.03, 'black'),
    { ...plate, fill: '#D6C8D0' },
    soft(plate, 96, 66, 0.09),
    { ...middle, fill: '#D6C8D0' },
    soft(middle, 142, 126, 0.09),
    // The fork and the knife.
    { d: 'M226 46v22q0 14 10 14t10-14V46M236 46v108', ...line('#205982', 6) },
    { d: 'M270 154V46q14 12 12 56h-12', fill: '#235F88', ...line('#235F88', 6) },
  ],
  properties: { width: 312, height: 200 },
})
