import { icon, type Shape } from '../icon'

const LIGHT = '#E3E8F1'

/** A door stands open on each side of the cabinet, with three racks. */
const door: Shape[] = [
  { d: 'M22 24l62 10v196l-62 10z', fill: '#AA80C5' },
  ...[88, 146, 206].flatMap((y): Shape[] => [
    { d: `M22 ${y - 20}l62-2v22l-62 4z`, fill: '#AF85C9' },
    { d: `M22 ${y}l62-2v6l-62 4z`, fill: '#9B71B8' },
  ]),
  { d: 'M10 8l12 16v216l-12 18z', fill: '#9F75BB' },
]

const shelf = (y: number): Shape[] => [
  { x: 102, y, width: 108, height: 4, fill: '#AF85C9' },
  { x: 102, y: y + 4, width: 108, height: 5, fill: '#A77DC2', fillOpacity: 0.25 },
]

export const EmptyFridge = icon({
  surface: { viewBox: '0 0 312 264' },
  shapes: [
    { d: 'M10 8l82 14h128l82-14v250l-82-14H92l-82 14z', fill: '#A379BF' },
    { d: 'M102 16a6 6 0 0 1 6-6h96a6 6 0 0 1 6 6v56H102z', fill: LIGHT },
    { x: 102, y: 80, width: 108, height: 104, fill: LIGHT },
    ...shelf(42),
    ...shelf(112),
    ...shelf(146),
    // The drawer.
    { x: 102, y: 192, width: 108, height: 44, rx: 4, fill: '#A57BC1' },
    { x: 102, y: 192, width: 108, height: 6, fill: '#9B71B8' },
    { x: 136, y: 206, width: 40, height: 5, rx: 2.5, fill: LIGHT },
    { shapes: door },
    { transform: 'translate(312 0) scale(-1 1)', shapes: door },
  ],
  properties: { width: 312, height: 264 },
})
