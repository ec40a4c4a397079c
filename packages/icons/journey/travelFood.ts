/*
 * Composes one picture from separate groups: a crossed-out calendar, a building with a striped
 * awning, a spoon and fork, a plane, a suitcase and a salad bowl. Some groups are drawn round
 * their own origin and moved by a transform, others are given directly in the 48 by 48 space. The
 * final list sets what covers what, since later shapes are painted over earlier ones. inTwoSizes
 * makes both exported icons from it.
 */
import { type Shape } from '../icon'
import { blackLine, line } from '../paints'
import { inTwoSizes } from './inTwoSizes'

/**
 * The outline is 16 high while the light page over it is 15, so a grey strip of the lower sheet
 * stays visible below. It is used twice: as the fill underneath and as the black line on top.
 */
const calendarEdge = 'M0 0h17v16H-.4C-1.5 11-1.7 5-.9.8z'
const calendar: Shape = {
  transform: 'translate(3.4 4.3) rotate(-10)',
  shapes: [
    { d: calendarEdge, fill: '#8D949C' },
    { d: 'M0 0h17v15H.4C-.5 10-.6 5 0 0z', fill: '#F2F2F2' },
    { d: 'M0 0h17v4H-1.2L-.9.8z', fill: '#45AEFC' },
    {
      d: 'M-.3 4H17M-.3 7.7H17M0 11.4h17M4.25 4v11M8.5 4v11M12.75 4v11M0 0C-.6 5-.5 10 .4 15H17',
      ...blackLine,
      strokeWidth: 0.3,
    },
    { d: calendarEdge, ...blackLine },
  ],
}
/**
 * Painted twice in the final list: black at 2.4, then red at 1.5. This leaves a black rim of (2.4
 * - 1.5) / 2 = 0.45 on both sides, and the reverse order would hide the red.
 */
const cross = 'M2.2 3.7l7.6 7.6M2.2 11.3l7.6-7.6'

/**
 * The lower edge is 27.2 wide, from 11.4 to 38.6, which gives four stripes of 6.8. The half
 * circles below have a radius of 3.4 to match, so a change of width must be carried through to
 * stripes and scallops.
 */
const awning = 'M16.6 7.2h16.8l5.2 9.9H11.4z'
const restaurant: Shape[] = [
  { x: 9.6, y: 38.7, width: 30.8, height: 2.6, rx: 0.5, fill: '#D6D9DD', ...blackLine },
  { x: 11.8, y: 17, width: 26.4, height: 21.7, fill: '#F2F2F2', ...blackLine },
  { d: awning, fill: '#EDEDED' },
  { d: 'M16.6 7.2h4.2l-2.6 9.9h-6.8zM25 7.2h4.2l2.6 9.9H25z', fill: '#FF555D' },
  { d: 'M20.8 7.2l-2.6 9.9M25 7.2v9.9M29.2 7.2l2.6 9.9', ...blackLine, strokeWidth: 0.21 },
  { d: awning, ...blackLine },
  {
    d: 'M11.4 17.1h6.8a3.4 3.4 0 0 1-6.8 0zM25 17.1h6.8a3.4 3.4 0 0 1-6.8 0z',
    fill: '#DE222F',
    ...blackLine,
  },
  {
    d: 'M18.2 17.1H25a3.4 3.4 0 0 1-6.8 0zM31.8 17.1h6.8a3.4 3.4 0 0 1-6.8 0z',
    fill: '#C0C0C0',
    ...blackLine,
  },
]

/**
 * Spoon and fork are drawn upright round their own origin. Turned by 45 and -45 degrees, their
 * handles cross near 24.75, 30.25, and the fork lies on top because it comes later in the list.
 */
const spoonEdge =
  'M0-10.2c1.9 0 3 2.2 3 4.2 0 1.9-.9 3.3-2.2 3.9L1 9.2a1 1 0 0 1-2 0L-.8-2.1C-2.1-2.7-3-4.1-3-6c0-2 1.1-4.2 3-4.2z'
const spoon: Shape = {
  transform: 'translate(26.5 28.5) rotate(45)',
  shapes: [
    { d: spoonEdge, fill: '#71757A' },
    {
      d: 'M-.4-10c1.8.4 2.7 2.3 2.7 4 0 1.7-.8 3-2.1 3.6L.4 9.8a1 1 0 0 1-1.4-.6L-.8-2.1C-2.1-2.7-3-4.1-3-6c0-1.9 1-4 2.6-4z',
      fill: '#8D949C',
    },
    { d: 'M-1.9-4.6c-.6-1.5-.2-3.3.9-4.2M1.7-7.2c.2 1.1-.1 2.2-.8 3M-.4 0v7.5', ...line('#D6D9DD', 0.6) },
    { d: spoonEdge, ...blackLine },
  ],
}
const fork: Shape = {
  transform: 'translate(24 29.5) rotate(-45)',
  shapes: [
    {
      d: 'M-2.6-9.3a.6.6 0 0 1 1.2 0v4h.8v-4a.6.6 0 0 1 1.2 0v4h.8v-4a.6.6 0 0 1 1.2 0v4.7A2.7 2.7 0 0 1 .8-2.1L1 9a1 1 0 0 1-2 0L-.8-2.1A2.7 2.7 0 0 1-2.6-4.6z',
      fill: '#8D949C',
      ...blackLine,
    },
    { d: 'M.4-2V9', ...line('#71757A', 0.6) },
  ],
}

/**
 * Drawn with the nose up at 0, -7. The transform applies from right to left: scaling gives 6.3,
 * the turn points it to the upper right, and the shift puts the nose near 46.2, 1.9.
 */
const plane: Shape = {
  transform: 'translate(41.7 6.4) rotate(45) scale(.9)',
  shapes: [
    {
      d: 'M-.9-1.5-6.5 2v1.7L-.9 2zM.9-1.5 6.5 2v1.7L.9 2zM-.7 4.2-2.7 6v1.1L0 6.5l2.7.6V6L.7 4.2z',
      fill: '#45AEFC',
      ...blackLine,
    },
    {
      d: 'M0-7c.9 0 1.3 1.2 1.3 2.6v6.9l-.6 4H-.7l-.6-4v-6.9C-1.3-5.8-.9-7 0-7z',
      fill: '#F2F2F2',
      ...blackLine,
    },
  ],
}

/**
 * Two lines on one path make a tube: black at 1.7 below, grey at 0.8 above. The shell comes later
 * and covers the ends, which stop at 29.5.
 */
const handle = 'M36.9 29.5v-4.3h6v4.3'
/**
 * The lighter front repeats this box with 1.2 less width and height. As both start at the same
 * corner, the darker blue shows as an edge at the right and at the bottom.
 */
const shell = { x: 32.8, y: 29.6, width: 14.2, height: 15.6, rx: 1.8 }
const suitcase: Shape[] = [
  { d: handle, ...blackLine, strokeWidth: 1.7 },
  { d: handle, ...line('#8D949C', 0.8) },
  {
    d: 'M35.2 45h2.6v1a1.3 1.3 0 0 1-2.6 0zM42 45h2.6v1a1.3 1.3 0 0 1-2.6 0z',
    fill: '#24262B',
    ...blackLine,
  },
  { ...shell, fill: '#226EAD' },
  { ...shell, width: 13, height: 14.4, fill: '#45AEFC' },
  { d: 'M36.4 32.5V42M39.9 32.5V42M43.4 32.5V42', ...line('#226EAD', 0.9) },
  { ...shell, ...blackLine },
]

/**
 * Painted after the leaves and the red circle, because the circle reaches down to 37.4 + 2.1 =
 * 39.5, below the rim at 38.6. The bowl has to hide that part.
 */
const bowl = 'M1 38.6h16.4c0 3.8-2 6.5-5 7.7-.4.4-1 .5-1.6.5H7.6c-.6 0-1.2-.1-1.6-.5-3-1.2-5-3.9-5-7.7z'
const salad: Shape[] = [
  {
    d: 'M2 38.6c-.8-2 .4-3.6 2-3.6.4-1.8 2.6-2.6 4-1.4 1.4-1.4 4-.9 4.4 1 2-.4 4.2 1.6 3.6 4z',
    fill: '#00B567',
    ...blackLine,
  },
  { d: 'M4.4 35.4c.9.2 1.4.6 1.6 1.3M8 34.2c-.4.7-.4 1.4 0 2.1', ...line('#009A44', 0.7) },
  { cx: 11.8, cy: 37.4, r: 2.1, fill: '#FF545C', ...blackLine },
  { d: bowl, fill: '#D6D9DD' },
  { d: 'M1 38.6h15c-.2 4-3 6.7-8.5 7.4C3.5 45.8 1 42.6 1 38.6z', fill: '#F2F2F2' },
  { d: bowl, ...blackLine },
]

/**
 * The enlarged picture is 80 by 80 on a canvas of 79 by 80, so it starts at -0.5, 0 and runs half
 * a unit over both sides.
 */
export const [TravelFoodIcon, TravelFoodIconLarge] = inTwoSizes(0.43, 79, 80, [
  calendar,
  { d: cross, ...blackLine, strokeWidth: 2.4 },
  { d: cross, ...line('#FF545C', 1.5) },
  ...restaurant,
  spoon,
  fork,
  plane,
  ...suitcase,
  ...salad,
])
