/*
 * Draws three stacked toy blocks with a food pyramid, a drop with a molecule, and a speech bubble
 * on their fronts. Tops, fronts and pictures are separate lists in the coordinates of one block,
 * and a translation puts each block in its place. An outline around all three comes first, and the
 * blocks then cover its inner half.
 */
import { type Shape } from '../icon'
import { blackLine, line } from '../paints'
import { groupOutline } from './groupOutline'
import { inTwoSizes } from './inTwoSizes'

// The origin of a block is the upper left corner of its front.
const top = 'M0 0l4-6.4h14L22 0z'
const topRecess = 'M2.9-1.1l2.5-4.1h11.2l2.5 4.1z'
/**
 * The line of the recess comes last, since the lighter floor would otherwise paint over part of
 * it.
 */
const blockTop: Shape[] = [
  { d: top, fill: '#BA9570', ...blackLine },
  { d: topRecess, fill: '#B5875D' },
  { d: 'M4-1.1l1.9-3.2h11.3l1.9 3.2z', fill: '#E7C595' },
  { d: topRecess, ...blackLine },
]

const front = { width: 22, height: 20 }
const panel = { x: 2.1, y: 2.6, width: 17.9, height: 14.9, rx: 0.3 }
/**
 * The front's line follows the light strip on its left edge, and the panel's line follows the
 * panel's fills, so no fill cuts into a line.
 */
const blockFront: Shape[] = [
  { ...front, fill: '#E7C595' },
  { d: 'M.6 0v20', stroke: '#FBEACF', strokeWidth: 0.9 },
  { ...front, ...blackLine },
  { ...panel, fill: '#D1A16B' },
  { x: 3, y: 3.5, width: 17, height: 14, fill: '#FBEACF' },
  { ...panel, ...blackLine },
]

const pyramid = 'M11.5 4.7l6.4 11H5.1z'
/**
 * Smaller triangles from the same tip lie over the full one, which makes three tones. Their
 * corners must stay on its sides: 7.56 below the tip the half width is 6.4 × 7.56 / 11 ≈ 4.4,
 * giving 7.1 to 15.9, where the dividing line runs.
 */
const foodPyramid: Shape[] = [
  { d: pyramid, fill: '#1B875B' },
  { d: 'M11.5 4.7l4.4 7.56H7.1z', fill: '#339E75' },
  { d: 'M11.5 4.7l2.36 4.06H9.14z', fill: '#46B78E' },
  { d: 'M11.4 5.4 5.6 15.4M9.5 8.3h4M7.5 11.8h8', stroke: '#5BD8A9', strokeWidth: 0.6 },
  { d: `${pyramid}M9.14 8.76h4.72M7.1 12.26h8.8`, ...blackLine },
]

const drop = 'M8.4 4.7c1 2.4 3.8 4.6 3.8 7.2a3.8 3.8 0 0 1-7.6 0c0-2.6 2.8-4.8 3.8-7.2z'
const dropAndMolecule: Shape[] = [
  {
    d: 'M13.1 4.9l1.2 1.5-1.1 1.6 1.2 1.5-1.1 1.6M14.2 6.1l1.5-.9M14.5 6.7l1.5-.9M14.3 9.2l1.5-.9M14.6 9.8l1.5-.9',
    ...blackLine,
  },
  { cx: 16.7, cy: 4.9, r: 0.8, ...blackLine },
  { cx: 16.8, cy: 8, r: 0.8, ...blackLine },
  { d: drop, fill: '#386DA8' },
  { d: 'M8.4 4.7c.6 2.4 2.9 4.4 2.9 6.7a3.3 3.3 0 0 1-6.6.9c-.4-2.8 2.7-5.2 3.7-7.6z', fill: '#52AEF8' },
  { d: drop, ...blackLine },
  { d: 'M6 11c0 1.4.4 2 1.2 2.6', ...line('#E2F1FD', 0.8) },
]

const bubble =
  'M11 5.1c3.9 0 7 1.8 7 4.1s-2.6 3.9-6 4.1c-.6 1.2-2.6 2.2-5.2 2.2 1.4-.6 2.1-1.4 2.2-2.3-2.9-.4-5-2-5-4 0-2.3 3.1-4.1 7-4.1z'
const speechBubble: Shape[] = [
  { d: bubble, fill: '#C1C3C6' },
  { cx: 10.6, cy: 8.9, rx: 6.5, ry: 3.6, fill: '#E5E7EA' },
  { d: bubble, ...blackLine },
  { cx: 8, cy: 7.6, rx: 2, ry: 1, fill: 'white' },
]

const lowerLeft = 'translate(.41 27.6)'
const lowerRight = 'translate(25.55 27.6)'
/**
 * The upper front reaches down to 26.8, while the lower tops begin at 27.6 - 6.4 = 21.2. So this
 * block has to be drawn last to stand in front of them.
 */
const upper = 'translate(13 6.8)'

/**
 * The right top is mirrored and then darkened. Its shade needs no mirroring, because the outline
 * of a top is symmetric about x 11.
 */
export const [BlocksIcon, BlocksIconLarge] = inTwoSizes(0.42, 81, 80, [
  groupOutline(
    0.82,
    [lowerLeft, lowerRight, upper].map(transform => ({ transform, d: 'M0 0l4-6.4h14L22 0v20H0z' })),
  ),
  { transform: lowerLeft, shapes: [...blockTop, ...blockFront, ...foodPyramid] },
  {
    transform: lowerRight,
    shapes: [
      ...blockFront,
      ...dropAndMolecule,
      { transform: 'matrix(-1 0 0 1 22 0)', shapes: blockTop },
      { d: top, fill: '#96561E', opacity: 0.5 },
    ],
  },
  { transform: upper, shapes: [...blockFront, ...speechBubble, ...blockTop] },
])
