/*
 * Defines chevrons, circled arrows and a few menu icons, each with a default colour among its
 * properties. The paired arrows come from helpers that fix everything but the path, so their size,
 * colour and line stay alike.
 */
import { box } from '../box'
import { icon } from '../icon'
import { currentLine, solid } from '../paints'

const blue = '#226EAD'

const chevron = (d: string) =>
  icon({ paint: currentLine, shapes: [d], properties: { color: blue, ...box(18, 16) } })

export const ChevronUp = chevron('M2 11.5l7-7 7 7')
/**
 * ChevronUp mirrored within the height of 16: the ends move from 11.5 to 4.5 and the tip from 4.5
 * to 11.5.
 */
export const ChevronDown = chevron('M2 4.5l7 7 7-7')

const arrowInCircle = (d: string) =>
  icon({
    paint: currentLine,
    shapes: [{ cx: 12, cy: 12, r: 10 }, d],
    properties: { color: '#0D4681', ...box(24, 24) },
  })

export const ArrowLeftCircle = arrowInCircle('M17 12H7.25M11 8l-4 4 4 4')
/**
 * The left arrow with each x replaced by 24 minus x; the shaft still stops 0.25 short of the tip.
 */
export const ArrowRightCircle = arrowInCircle('M7 12h9.75M13 8l4 4-4 4')

export const DownloadIcon = icon({
  surface: { width: 24, height: 24, viewBox: '0 0 24 25' },
  paint: currentLine,
  shapes: ['M2 16.5v4.5a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-4.5', 'M12 2v14.5M6.5 11l5.5 5.5 5.5-5.5'],
  properties: { color: '#226ead' },
})

/**
 * The fill is set after the spread, so it overrides any fill that currentLine may hold.
 */
export const GlobeIcon = icon({
  paint: { ...currentLine, fill: 'none' },
  shapes: [
    { cx: 9, cy: 9, r: 8 },
    'M1.25 7.25l2.5.75 2.25.2a1.25 1.25 0 0 1 1 1.7l-.8 1.85.3 4.75',
    'M13.5 2.5l-2.75.75a1.25 1.25 0 0 0-.7 1.9l1 1.5a1.25 1.25 0 0 0 1.2.5l1.5-.2 1 1.8 2.15.7',
  ],
  properties: { color: blue, ...box(18, 18) },
})

/**
 * The strokes are filled outlines 1.5 thick, so a different line width means redrawing the paths.
 */
export const LogoutIcon = icon({
  paint: solid,
  shapes: [
    'M14.25 2H5a3 3 0 0 0-3 3v14a3 3 0 0 0 3 3h9.25a.75.75 0 0 0 0-1.5H5A1.5 1.5 0 0 1 3.5 19V5A1.5 1.5 0 0 1 5 3.5h9.25a.75.75 0 0 0 0-1.5z',
    'M16.97 7.47a.75.75 0 0 1 1.06 0l4 4a.75.75 0 0 1 0 1.06l-4 4a.75.75 0 1 1-1.06-1.06l2.72-2.72H9a.75.75 0 0 1 0-1.5h10.69l-2.72-2.72a.75.75 0 0 1 0-1.06z',
  ],
  properties: { color: blue, ...box(24, 24) },
})
