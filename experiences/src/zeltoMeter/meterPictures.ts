/*
 * Draws the front and the back of the meter as vector icons. `meter` supplies what both sides
 * share, the shadow, the strip, the body and its gradient, and paints the shapes of one side over
 * them. Those shapes use the coordinates of the inner group, which is scaled and then shifted into
 * the 160 by 160 view box: x 390, the middle of the body, lands at 390 * .36 - 60.4 = 80.
 */
import { box } from '@zelto/icons/box'
import { type Drawing, icon, type Shape } from '@zelto/icons/icon'
import { line } from '@zelto/icons/paints'

const NAVY = '#0F3556'
const BLUE = '#1D5C8C'
const LIGHT_BLUE = '#8CC0E2'

const letter = line(BLUE, 6)

/** The meter with what is on the side that is shown. The gradient needs an id of its own for each side. */
const meter = (id: string, shapes: Shape[]): Drawing => ({
  surface: { viewBox: '0 0 160 160' },
  shapes: [
    {
      transform: 'translate(-60.4 -27) scale(.36)',
      shapes: [
        { cx: 390, cy: 508, rx: 100, ry: 9, fill: NAVY, opacity: 0.18 },
        // The strip in its slot.
        { x: 360, y: 88, width: 60, height: 70, rx: 8, fill: '#E9EFF4' },
        { d: 'M360 112V96q0-8 8-8h44q8 0 8 8v16z', fill: '#D83F34' },
        { d: 'M377 118v30M403 118v30', ...line('#8FA9BD', 7) },
        {
          d: 'M290 196c0-36 24-54 56-54h88c32 0 56 18 56 54l-6 256c-2 40-28 56-56 56h-76c-28 0-54-16-56-56z',
          fill: `url(#${id})`,
        },
        { d: 'M304 204c0-32 20-48 46-48h70', ...line(LIGHT_BLUE, 6), opacity: 0.7 },
        ...shapes,
      ],
    },
  ],
  definitions: [
    {
      id,
      x1: 290,
      y1: 142,
      x2: 490,
      y2: 440,
      stops: [
        { offset: 0, stopColor: '#2F7CB3' },
        { offset: 0.5, stopColor: BLUE },
        { offset: 1, stopColor: '#123F66' },
      ],
    },
  ],
  properties: box(160, 160),
})

/**
 * Later shapes cover earlier ones, so the order matters. The light display lies 8 units inside the
 * navy one and leaves a rim.
 */
export const MeterFront = icon(
  meter('meter-front', [
    // The display with a drop of blood.
    { x: 314, y: 184, width: 152, height: 168, rx: 18, fill: NAVY },
    { x: 322, y: 192, width: 136, height: 152, rx: 12, fill: '#DCEEE4' },
    { d: 'M322 204q0-12 12-12h70l-64 152h-6q-12 0-12-12z', fill: 'white', opacity: 0.4 },
    { d: 'M390 212c20 34 34 52 34 72a34 34 0 0 1-68 0c0-20 14-38 34-72z', fill: '#D2362D' },
    { d: 'M370 284c0 10 6 18 14 21', ...line('white', 6), opacity: 0.7 },
    { x: 350, y: 327, width: 80, height: 7, rx: 3.5, fill: '#7FA997' },
    // The buttons.
    { cx: 390, cy: 426, r: 42, fill: NAVY },
    { cx: 390, cy: 424, r: 38, fill: '#EDF2F6' },
    { cx: 390, cy: 424, r: 15, ...line(BLUE, 8) },
    { d: 'M318 424l14-12v24zM462 424l-14-12v24z', fill: LIGHT_BLUE },
  ]),
)

/** Bars and the gaps after them. */
const BARS = [2, 2, 1, 2, 3, 2, 1, 1.5, 2, 2, 1, 2, 1, 1.5, 3, 2, 1, 2, 2, 2, 1, 1.5, 2.5, 1.5, 1, 2, 2]

/**
 * Returns path data with a closed rectangle for each entry of `BARS` at an even index. The odd
 * entries are gaps.
 */
const barcode = (x: number, y: number, height: number) => {
  let place = x
  return BARS.flatMap((width, index) => {
    // Gaps move `place` on too. It is then the right edge, so a bar starts at `place` less its own
    // width.
    place += 2.5 * width
    // With x 330, the first bar spans 330 to 335, the gap ends at 340, and the next bar starts
    // there.
    return index % 2 ? [] : [`M${place - 2.5 * width} ${y}h${2.5 * width}v${height}h-${2.5 * width}z`]
  }).join('')
}

/**
 * The bars run from 330 to 448.75, within the label, which ends at 466. More or wider `BARS` would
 * need a smaller factor in `barcode`.
 */
export const MeterBack = icon(
  meter('meter-back', [
    // The lid of the battery.
    { x: 330, y: 184, width: 120, height: 84, rx: 16, fill: NAVY, opacity: 0.45 },
    { d: 'M372 212h36M376 226h28M381 240h18', ...line(LIGHT_BLUE, 6) },
    // The label with the serial number.
    { x: 314, y: 300, width: 152, height: 140, rx: 14, fill: 'white' },
    { ...letter, d: 'M349 325a10 8 0 1 0-9 12 10 8.5 0 1 1-10 11.5' },
    { ...letter, d: 'M361 355v-32l21 32v-32' },
    { x: 396, y: 332, width: 54, height: 12, rx: 6, fill: '#A9C9E0' },
    { d: barcode(330, 376, 44), fill: NAVY },
  ]),
)
