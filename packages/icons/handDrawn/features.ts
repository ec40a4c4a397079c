/*
 * Draws three larger pictures from filled contours instead of lines. A border is made of an outer
 * contour and an inner one that cuts a hole, either through the evenodd rule or by drawing the
 * inner one in the opposite direction. Repeated parts are written once: checklistRow is called for
 * three heights, and flap is used a second time as its own mirror image.
 */
import { box } from '../box'
import { icon, type Shape } from '../icon'
import { checkMark } from '../motifs/checkMark'

const blue = '#226ead'
const lightBlue = '#23afff'

/**
 * The row is centred on y: for 25 the bar runs from 22.5 to 27.5, and the origin of the tick is
 * moved to 44 25.
 */
const checklistRow = (y: number): Shape[] => [
  { d: checkMark, transform: `translate(44 ${y}) scale(.75)`, fill: lightBlue },
  { x: 60, y: y - 2.5, width: 50, height: 5, rx: 2.5, fill: lightBlue },
]

/**
 * No fill rule is set on the frame, so the screen stays open because its contour runs against the
 * outer one; keep that direction when editing. flatMap turns the three rows into six shapes in one
 * flat list.
 */
export const CareAnywhereAnytime = icon({
  surface: box(150, 104),
  shapes: [
    {
      d:
        'M29 4h92a9 9 0 0 1 9 9v68H20V13a9 9 0 0 1 9-9zM29 10a3 3 0 0 0-3 3v62h98V13a3 3 0 0 0-3-3z' +
        'M3 86h53a4 4 0 0 0 4 4h30a4 4 0 0 0 4-4h53v3a11 11 0 0 1-11 11H14A11 11 0 0 1 3 89z',
      fill: blue,
    },
    ...[25, 42.5, 60].flatMap(checklistRow),
  ],
})

const slateBlue = { fill: '#5484a4', fillRule: 'evenodd' } as const

/**
 * The four circles share the centre 91 64.85. Radii 48.35 and 43.35 leave a rim of 5, and radii 29
 * and 25 an inner ring of 4. Fork, knife and plate reach almost to the edges of the clip
 * rectangle, so parts moved outwards would be cut off.
 */
export const NoCalorieRestriction = icon({
  surface: box(182, 130),
  shapes: [
    {
      clipPath: 'url(#plate-frame)',
      shapes: [
        {
          d: 'M16 20a2 2 0 0 1 4 0v22h4V20a2 2 0 0 1 4 0v22h4V20a2 2 0 0 1 4 0v26a10 10 0 0 1-7 9.5V110a3 3 0 0 1-6 0V55.5A10 10 0 0 1 16 46z',
          ...slateBlue,
        },
        {
          d: 'M91 16.5a48.35 48.35 0 0 1 0 96.7 48.35 48.35 0 0 1 0-96.7zm0 5a43.35 43.35 0 0 0 0 86.7 43.35 43.35 0 0 0 0-86.7z',
          ...slateBlue,
        },
        {
          d: 'M91 35.85a29 29 0 0 1 0 58 29 29 0 0 1 0-58zm0 4a25 25 0 0 0 0 50 25 25 0 0 0 0-50z',
          fill: lightBlue,
          fillRule: 'evenodd',
        },
        {
          d: 'M166 19v91a3 3 0 0 1-6 0V76h-5a3 3 0 0 1-3-3c0-26 3-44 10.5-55a2 2 0 0 1 3.5 1z',
          ...slateBlue,
        },
      ],
    },
  ],
  definitions: [{ id: 'plate-frame', clip: [{ x: 16, y: 16.46, width: 150, height: 96.77 }] }],
})

const flap = {
  d: 'M5.75 20.16A3 3 0 0 1 8.51 16h43.5a3 3 0 0 1 2.76 1.84l18.48 44A3 3 0 0 1 70.49 66h-43.5a3 3 0 0 1-2.76-1.84zM13.05 22l15.9 38h37L50 22z',
  fill: blue,
  fillRule: 'evenodd',
} as const

/**
 * The mirrored flap maps x to 150 minus x, so 50 lands on 100 and the pair is symmetrical about
 * 75. The scalloped edge is fourteen arcs whose steps add up to zero; changing one means changing
 * its opposite too, or the outline no longer closes on its start at 75 81.
 */
export const StarterKit = icon({
  surface: box(150, 151),
  shapes: [
    {
      d: 'M27 60h96a3 3 0 0 1 3 3v74a9 9 0 0 1-9 9H33a9 9 0 0 1-9-9V63a3 3 0 0 1 3-3zM30 66v71a3 3 0 0 0 3 3h84a3 3 0 0 0 3-3V66z',
      fill: blue,
      fillRule: 'evenodd',
    },
    flap,
    { ...flap, transform: 'translate(150 0) scale(-1 1)' },
    {
      d: 'M75 81a5.7 5.7 0 0 1 9.55 2.18a5.7 5.7 0 0 1 7.65 6.1a5.7 5.7 0 0 1 4.25 8.82a5.7 5.7 0 0 1 0 9.8a5.7 5.7 0 0 1-4.25 8.82a5.7 5.7 0 0 1-7.65 6.1a5.7 5.7 0 0 1-9.55 2.18a5.7 5.7 0 0 1-9.55-2.18a5.7 5.7 0 0 1-7.65-6.1a5.7 5.7 0 0 1-4.25-8.82a5.7 5.7 0 0 1 0-9.8a5.7 5.7 0 0 1 4.25-8.82a5.7 5.7 0 0 1 7.65-6.1a5.7 5.7 0 0 1 9.55-2.18zM75 94a9 9 0 0 0 0 18 9 9 0 0 0 0-18z',
      fill: lightBlue,
      fillRule: 'evenodd',
    },
  ],
})
