/*
 * Draws a brain that lifts two dumbbells. Both brain halves come from one outline and both
 * dumbbells from one list, by mirroring or shifting. The dumbbells come first, so that the fists
 * close over their bars.
 */
import { type Shape } from '../icon'
import { blackLine } from '../paints'
import { inTwoSizes } from './inTwoSizes'

/**
 * From the bar outwards: each plate is smaller and 1.74 further left than the one before, at x
 * 3.86, 2.12 and 0.38. All are centred on y 8.42, the middle of the bar (7.77 + 0.65).
 */
const plates = [10.3, 7.5, 4.5].flatMap((height, index) => {
  const plate = { x: 3.86 - 1.74 * index, y: 8.42 - height / 2, width: 1.74, height, rx: 0.4 }
  return [
    { ...plate, fill: '#71757A' },
    { ...plate, width: 0.95, fill: '#8D949C' },
    { ...plate, ...blackLine },
  ]
})
/**
 * Mirroring by 19.9 - x moves the inner plate's edge from 5.6 to 14.3, exactly the other end of
 * the bar.
 */
const dumbbell: Shape[] = [
  { x: 5.6, y: 7.77, width: 8.7, height: 1.3, fill: '#24262B', ...blackLine },
  ...plates,
  { transform: 'matrix(-1 0 0 1 19.9 0)', shapes: plates },
]

// The right half of the brain with its arm and fist. Its origin lies on the centre line.
const lobesBelowArm =
  'M14.9 21.2a5.43 5.43 0 0 1 1.4 9.6 5.07 5.07 0 0 1-3.4 8.4 4 4 0 0 1-6.3 3.4 3.7 3.7 0 0 1-6.6.2'
/**
 * The lobes end on the centre line at x 0. From there V17 runs up along it, and the rest returns
 * to the start.
 */
const half = `${lobesBelowArm}V17a4.7 4.7 0 0 1 8.4.2 2.2 2.2 0 0 1 2.7 3.2c1.2-2.2 1.3-4.6 1.2-7.2-1.3-.4-1.9-1.6-1.3-2.8-.9-1-.7-2.4.4-3.1.2-1.3 1.7-1.9 2.9-1.2 1.6-.5 2.9.7 2.9 2.4 0 1.9-.4 3.5-1.4 4.7.2 3 0 5.6-.9 8z`
const fingers = 'M14.3 6.1c.4 1 .3 1.8-.1 2.6M11.4 7.3c1.2.1 1.9.6 2.2 1.4M11 10.4c1-.3 1.9-.1 2.6.5'
const folds =
  'M8.4 17.2c.6 2.4-.8 4-3 4-1.4 0-2.2.6-2.6 1.6M0 27c1.5-2 4-2.6 6-1.6 2.4 1.2 2.4 4 .4 5.2-1.2.7-2.6.5-3.4-.3M10.6 24.2c2.4-.8 4.2.6 4.2 2.6 0 1.2-.6 2-1.5 2.5M16.3 30.8c-2.6-.6-4.8.4-5.2 2.6-.2 1.2.3 2.2 1.2 2.8M12.9 39.2c-2.4 0-3.8-1.6-3.4-3.8M0 36.6c1.2-1.8 3.2-2.6 5-2 1.4.4 2.2 1.6 2.2 2.8M6.6 42.6c-.8-1.8-.2-3.4 1.4-4'

/**
 * The shade continues the open path of the lobes, so it must start with a curve from the centre
 * line and close back at 14.9 21.2.
 */
const shadedHalf = (transform: string, shade: string): Shape => ({
  transform,
  shapes: [
    { d: half, fill: '#F5A097' },
    { d: lobesBelowArm + shade, fill: '#F28981' },
    { d: half + fingers + folds, ...blackLine },
  ],
})

export const [BrainWorkoutIcon, BrainWorkoutIconLarge] = inTwoSizes(0.39, 81, 72, [
  ...dumbbell,
  { transform: 'translate(28.09 0)', shapes: dumbbell },
  shadedHalf(
    'matrix(-1 0 0 1 24.07 0)',
    'C5 42.6 10 41.6 12.9 39.2A8 8 0 0 0 16.3 30.8 8 8 0 0 0 14.9 21.2zM12.3 13.2c.1 2.1 0 4-.6 5.8.9-1.7 1.6-3.6 1.6-5.8z',
  ),
  shadedHalf(
    'translate(24.07 0)',
    'C6 42.5 12.5 38 13.5 31 14 27 14.5 24 14.9 21.2c.9-2.4 1.1-5 .9-8 1-1.2 1.4-2.8 1.4-4.7-.2 2.2-1 3.7-2.3 4.6.3 3-.1 5.5-.9 8z',
  ),
])
