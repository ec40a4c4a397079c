/*
 * Draws a dial with a red needle and hub, then the shapes of bloodMeter and white marks over it.
 * The shapes are painted in list order, so each part has its fills first and its black outline
 * last. inTwoSizes turns the one list into both exported icons.
 */
import { blackLine } from '../paints'
import { bloodMeter, casing } from './bloodMeter'
import { groupOutline } from './groupOutline'
import { inTwoSizes } from './inTwoSizes'

/**
 * A half disc round 27, 34: it starts at 6.5 and is 41 wide, twice the radius of 20.5. The hub has
 * the same centre (21.7 + 5.3 = 27), so a shift of one needs the same shift of the other.
 */
const dial = 'M6.5 34a20.5 20.5 0 0 1 41 0z'
const needle = 'M28.09 29.79l8.29-8.64a.4.4 0 0 1 .64.48l-6.23 10.24z'
const hub = 'M21.7 34a5.3 5.3 0 0 1 10.6 0z'

/**
 * The enlarged picture is 80 high on a canvas of 58, so it starts at (58 - 80) / 2 = -11. Only
 * what lies between about 6.6 and 41.4 in these coordinates falls inside the large canvas.
 */
export const [MeterCalibrateIcon, MeterCalibrateIconLarge] = inTwoSizes(0.47, 81, 58, [
  groupOutline(0.93, [casing, dial]),

  { d: dial, fill: '#E2F1FD' },
  { d: 'M6.6 32h40.8l.1 2h-41z', fill: '#B9DDEF' },
  { d: dial, ...blackLine },
  { d: needle, fill: '#D64141' },
  { d: 'M28.09 29.79l8.29-8.64.5.1-7.44 9.58z', fill: '#EA4E4E' },
  { d: needle, ...blackLine },
  { d: hub, fill: '#F76666' },
  { d: 'M23.4 34a4.4 4.4 0 0 1 8.8 0z', fill: '#D64141' },
  { d: hub, ...blackLine },
  {
    d: 'M27 14v3.9M34.69 15.43l-1.49 3.6M41.21 19.79l-2.75 2.75M45.57 26.31l-3.6 1.49',
    ...blackLine,
    strokeWidth: 0.7,
  },

  ...bloodMeter,
  { d: 'M5.13 22h3.8l-1.9 3zM14.93 24h3.8l-1.9-3z', fill: 'white' },
  {
    d: 'M8.47 26.46a4.9 4.9 0 0 0 8.36-2.96M15.39 19.54A4.9 4.9 0 0 0 7.03 22.5',
    stroke: 'white',
    strokeWidth: 0.5,
  },
])
