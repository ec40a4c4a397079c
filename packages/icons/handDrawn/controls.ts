import { box } from '../box'
import { icon } from '../icon'
import { currentLine, line, solid } from '../paints'

export const ArrowRight = icon({
  surface: box(16, 18),
  paint: currentLine,
  shapes: ['M5 3l5.3 5.3a1 1 0 0 1 0 1.4L5 15'],
  properties: { color: '#D6D9DD' },
})

export const UpDownArrowsIcon = icon({
  surface: { width: 6, height: 14 },
  paint: { fill: '#595E65' },
  shapes: ['M3 0l3 5H0z', 'M3 14 0 9h6z'],
})

export const TooltipArrowIcon = icon({
  surface: { viewBox: '0 0 32 16', fill: 'currentColor' },
  shapes: ['M16 0l16 16H0z'],
  properties: { color: '#A8AEB6', style: undefined },
})

export const PlusIcon = icon({
  surface: box(14, 14),
  paint: currentLine,
  shapes: ['M7 1.375v11.25M1.375 7h11.25'],
  properties: { color: '#000000' },
})

export const CheckboxIcon = icon({
  surface: { viewBox: '0 0 13 11' },
  paint: currentLine,
  shapes: ['M1.25 6.1l3.4 3.4 7.1-8'],
  properties: { color: '#000', fillColor: 'none', width: 13, height: 11, testID: undefined },
})

export const BookmarkIcon = icon({
  surface: { viewBox: '0 0 16 20' },
  paint: line('currentColor'),
  shapes: ['M3 1h10a2 2 0 0 1 2 2v16l-7-5-7 5V3a2 2 0 0 1 2-2z'],
  properties: { color: '#24262B', secondColor: 'none', width: 16, height: 20, strokeWidth: 1.5 },
  emptyIsUnset: true,
})

export const PlayIcon = icon({
  surface: box(8, 12),
  // The line rounds the corners.
  paint: { ...solid, ...currentLine },
  shapes: ['M.75 1.25 7.25 6 .75 10.75z'],
  properties: { color: 'white' },
})
