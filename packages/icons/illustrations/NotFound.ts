import { icon, type Shape } from '../icon'

const line = (d: string, strokeWidth: number): Shape => ({
  d,
  fill: 'none',
  stroke: 'black',
  strokeWidth,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
})

/** 96 by 60, with its lower left end at this place. */
const cloud = (x: number, y: number, size: number, fill: string): Shape => ({
  d: 'M18 0a18 18 0 0 1-3-35.7A26 26 0 0 1 62-46a20 20 0 0 1 18 14.5A16 16 0 0 1 80 0z',
  transform: `translate(${x} ${y}) scale(${size})`,
  fill,
})

/** A search in the clouds, and a screen that has found nothing. */
export const NotFound = icon({
  surface: { viewBox: '0 0 376 274' },
  shapes: [
    cloud(72, 148, 2.3, '#4EB9FC'),
    cloud(6, 160, 0.9, '#48B1FC'),
    cloud(286, 168, 0.85, '#4DB7FC'),
    // The screen on its foot, and a mouse.
    { x: 120, y: 158, width: 136, height: 86, rx: 8, fill: '#758497' },
    { x: 128, y: 166, width: 120, height: 70, rx: 3, fill: '#8191A2' },
    { d: 'M176 244h24l4 18h-32z', fill: '#758497' },
    { x: 154, y: 260, width: 68, height: 8, rx: 4, fill: '#8191A2' },
    { x: 278, y: 240, width: 20, height: 28, rx: 10, fill: '#8191A2' },
    // The magnifying glass.
    { d: 'M262 108l10-10 42 42a7.1 7.1 0 0 1-10 10z', fill: '#894C13' },
    { cx: 234, cy: 70, r: 40, fill: 'none', stroke: 'black', strokeWidth: 7 },
    line('M222 60a12 12 0 1 1 18 10.4c-4 2.3-6 4.6-6 8.6', 6),
    { cx: 234, cy: 91, r: 4, fill: 'black' },
    // A sad face.
    { cx: 170, cy: 192, r: 4.5, fill: 'black' },
    { cx: 206, cy: 192, r: 4.5, fill: 'black' },
    line('M174 218q14-12 28 0', 4),
    line('M288 240c0-16-22-8-32-20', 2.5),
  ],
  properties: { width: 376, height: 274 },
})
