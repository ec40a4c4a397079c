/*
 * Draws a bathroom scale, a blood meter and a test strip as one group. Each object has a single
 * place constant or rectangle, used both for the outline around the group and for the object
 * itself, so the two can't drift apart. Later objects cover earlier ones.
 */
import { blackLine } from '../paints'
import { bloodMeter, casing } from './bloodMeter'
import { groupOutline } from './groupOutline'
import { inTwoSizes } from './inTwoSizes'

const scale = { x: 9.3, y: 11.2, width: 30, height: 29.6, rx: 3.6 }
/**
 * Narrower and lower than the scale, so that the darker layers below show as a rim on the right
 * and at the bottom.
 */
const scaleTop = { ...scale, width: 28.9, height: 26.6 }
const circle = { cx: 24.3, cy: 25.5, r: 10.6 }
const display = { x: 19.2, y: 32.9, width: 10.1, height: 4.1, rx: 0.7 }

/**
 * The scale also shrinks lines, hence the larger widths given with it: 1.18 × .68 ≈ 0.8, the width
 * of the group's outline.
 */
const meterPlace = 'translate(31.08 17.32) scale(.68)'

/**
 * Centred on the origin, so that the rotation turns it around its own middle.
 */
const strip = { x: -13, y: -3.75, width: 26, height: 7.5, rx: 0.4 }
const stripEnd = { ...strip, width: 7.5 }
const stripPlace = 'translate(12.1 14) rotate(-45)'

/**
 * The blue ring, 1.4 wide at radius 9.9, reaches from 9.2 to 10.6 and so ends at the circle's
 * line. The strip's shadow is the same strip 1.5 lower. It is moved before the rotation, so it
 * falls straight down and not along the strip.
 */
export const [EquipmentIcon, EquipmentIconLarge] = inTwoSizes(0.45, 81, 80, [
  groupOutline(0.8, [
    scale,
    { d: casing, transform: meterPlace, strokeWidth: 1.18 },
    { ...strip, transform: stripPlace },
  ]),

  { ...scale, fill: '#8D949C' },
  { ...scale, height: 27.7, fill: '#D6D9DD' },
  { ...scaleTop, height: 27.4, fill: '#F2F2F2' },
  { ...scaleTop, fill: 'white' },
  { ...circle, r: 9.9, stroke: '#BBE7FF', strokeWidth: 1.4 },
  { ...circle, ...blackLine },
  { ...display, fill: '#CEEBD4' },
  { d: 'M19.3 35.9h9.9v.4a.7.7 0 0 1-.7.7H20a.7.7 0 0 1-.7-.7z', fill: '#93CC9D' },
  { d: 'M19.4 33.4h9.7', stroke: '#44997C', strokeWidth: 0.6 },
  { ...display, ...blackLine },
  { ...scale, ...blackLine },

  {
    transform: meterPlace,
    strokeWidth: 0.66,
    shapes: [{ d: casing, transform: 'translate(1.4 1.4)', fill: 'black', opacity: 0.4 }, ...bloodMeter],
  },

  { ...strip, transform: 'translate(12.1 15.5) rotate(-45)', fill: 'black', opacity: 0.4 },
  {
    transform: stripPlace,
    strokeWidth: 0.35,
    shapes: [
      { ...strip, fill: '#226EAD' },
      { d: 'M-5.5-3.2H13', stroke: '#386DA8', strokeWidth: 1 },
      { x: 5.5, y: -1, width: 7.5, height: 2, fill: '#F2F2F2', stroke: 'black', strokeWidth: 0.17 },
      { d: 'M6 0h7', stroke: '#24262B', strokeWidth: 1.3 },
      { d: 'M11-.65h.5v1.3H11zM11.8-.65H13v1.3h-1.2z', fill: '#1E467D' },
      { d: 'M10.2-.65v1.3M9.2-.65v1.3M8.2-.65v1.3', stroke: '#44997C', strokeWidth: 0.5 },
      { ...strip, ...blackLine },
      { ...stripEnd, fill: '#F2F2F2' },
      { d: 'M-12.8-3.2h7.1', stroke: 'white', strokeWidth: 0.9 },
      { ...stripEnd, ...blackLine },
      { x: -9.9, y: -2.5, width: 2.8, height: 5, fill: '#1E467D' },
      { d: 'M-8.5-2V0', ...blackLine, strokeWidth: 0.9 },
      { d: 'M-12.6-2.1h1.6M-12.6-.7h1.6M-12.6.7h1.6M-12.6 2.1h1.6', stroke: '#D6D9DD', strokeWidth: 0.7 },
    ],
  },
])
