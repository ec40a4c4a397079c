import { box } from '@zelto/icons/box'
import { type Drawing, icon, type Shape } from '@zelto/icons/icon'
import { line } from '@zelto/icons/paints'

const NAVY = '#17384C'
const EDGE = '#A9BACA'

const digit = line(NAVY, 4)
const letter = line('#59656F', 2.2)

/** The meter with what is on the side that is shown. Gradients need an id of their own for each side. */
const meter = (id: string, from: string, to: string, shapes: Shape[]): Drawing => ({
  surface: { viewBox: '0 0 160 160' },
  shapes: [
    { cx: 80, cy: 151, rx: 32, ry: 4, fill: NAVY, opacity: 0.12 },
    // The shell, whose lower edge is in the shade.
    { x: 36, y: 10, width: 88, height: 138, rx: 34, fill: EDGE },
    { x: 36, y: 8, width: 88, height: 136, rx: 34, fill: `url(#${id})`, stroke: EDGE, strokeWidth: 1.5 },
    ...shapes,
  ],
  definitions: [
    {
      id,
      x1: 50,
      y1: 8,
      x2: 110,
      y2: 144,
      stops: [
        { offset: 0, stopColor: from },
        { offset: 1, stopColor: to },
      ],
    },
  ],
  properties: box(160, 160),
})

/** Shows a glucose value of 98. */
export const MeterFront = icon(
  meter('meter-front', '#FFFFFF', '#DFE8F0', [
    // The display.
    { x: 46, y: 24, width: 68, height: 58, rx: 14, fill: NAVY },
    { x: 50.5, y: 28.5, width: 59, height: 49, rx: 9.5, fill: '#D3F0E6' },
    // 98
    { ...digit, cx: 68, cy: 43.6, r: 6.6 },
    { ...digit, d: 'M74.6 43.6v11.4a6.6 6.6 0 0 1-12.4 3.2' },
    { ...digit, cx: 90, cy: 42.8, r: 5.8 },
    { ...digit, cx: 90, cy: 55, r: 6.6 },
    // Where the value lies in its range.
    { x: 60, y: 70, width: 40, height: 3, rx: 1.5, fill: '#8CCDB8' },
    { cx: 76, cy: 71.5, r: 3, fill: '#009C7A' },
    // The button.
    { cx: 80, cy: 105, r: 13.5, fill: '#C9D7E3' },
    { cx: 80, cy: 104, r: 12.5, fill: '#226EAD' },
    { ...line('#FFFFFF', 2.4), d: 'M80 98.2v5M75.6 100.4a5.8 5.8 0 1 0 8.8 0' },
    // A strip in its slot.
    { x: 72, y: 130, width: 16, height: 25, rx: 2, fill: '#FFFFFF', stroke: EDGE, strokeWidth: 1.5 },
    { x: 76, y: 148, width: 8, height: 5, rx: 1, fill: '#E64238' },
    { x: 65, y: 127, width: 30, height: 5, rx: 2.5, fill: NAVY },
  ]),
)

/** Bars and the gaps after them. */
const BARS = [2, 2, 1, 2, 3, 2, 1, 1.5, 2, 2, 1, 2, 1, 1.5, 3, 2, 1, 2, 2, 2, 1, 1.5, 2.5, 1.5, 1, 2, 2]

const barcode = (x: number, y: number, height: number) => {
  let place = x
  return BARS.flatMap((width, index) => {
    place += width
    return index % 2 ? [] : [`M${place - width} ${y}h${width}v${height}h-${width}z`]
  }).join('')
}

export const MeterBack = icon(
  meter('meter-back', '#F1F5F8', '#CFDAE4', [
    // The lid of the battery.
    { x: 54, y: 24, width: 52, height: 34, rx: 8, fill: '#DCE5ED', stroke: EDGE, strokeWidth: 1.5 },
    { ...line(EDGE, 2.5), d: 'M73 34h14M75 39h10M77 44h6' },
    // The label with the serial number.
    { x: 46, y: 70, width: 68, height: 50, rx: 6, fill: '#FFFFFF', stroke: EDGE, strokeWidth: 1.5 },
    { ...letter, d: 'M60.5 79.2a3.6 2.9 0 1 0-3.2 4.3 3.6 3 0 1 1-3.6 4.2' },
    { ...letter, d: 'M65 90v-11.5l7.5 11.5v-11.5' },
    { x: 79, y: 82, width: 27, height: 5, rx: 2.5, fill: '#B7C6D3' },
    { d: barcode(55, 96, 17), fill: NAVY },
  ]),
)
