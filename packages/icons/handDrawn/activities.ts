/*
 * Draws icons for syncing, touch, calendars and a clipboard, mostly in lines. The calendar and
 * clipboard outlines come from shared motifs, and the two calendars with a plus also share their
 * shapes.
 */
import { color } from '@zelto/tokens/color'
import { box } from '../box'
import { icon } from '../icon'
import { calendarPage } from '../motifs/calendarPage'
import { clipboard } from '../motifs/clipboard'
import { currentLine, line } from '../paints'

/**
 * The second arrow is the first one turned by half a circle round 12.75, 12.25. Change both
 * together.
 */
export const SourceSyncIcon = icon({
  surface: box(18, 17),
  paint: line('#737981'),
  shapes: [
    'M6.5 11.5H4a3.25 3.25 0 0 1-.4-6.48 4.75 4.75 0 0 1 9.2-.7A3.5 3.5 0 0 1 16.25 6.25',
    'M9.25 11.75a3.5 3.5 0 0 1 6.25-1.5M15.75 8.25v2.25h-2.25',
    'M16.25 12.75a3.5 3.5 0 0 1-6.25 1.5M9.75 16.25v-2.25h2.25',
  ],
  properties: { style: undefined },
})

/**
 * The pad's outline is open at the bottom, from x = 3.5 to 14.5, where the finger comes in.
 */
export const TouchpadFingerIcon = icon({
  surface: box(16, 17),
  paint: line('currentColor'),
  shapes: [
    'M3.5 11.5h-1a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2h11a2 2 0 0 1 2 2v7a2 2 0 0 1-1 1.73',
    'M6.5 11.5V5.5a1.25 1.25 0 0 1 2.5 0V9.5l2.5.5a1.75 1.75 0 0 1 1.4 2l-.65 4.5M6.5 11.5l-1-.9a1 1 0 0 0-1.4 1.45L7 16.5',
  ],
  properties: { color: '#737981' },
})

const heartPage = calendarPage({
  x: 1.75,
  y: 3.75,
  width: 18.5,
  height: 17.5,
  radius: 2,
  header: 5,
  ring: 2,
  corner: [9.5, 10.25],
})

/**
 * The `butt` cap ends the header line exactly at its end points. A round cap would add half the
 * line's width at both ends.
 */
export const CalendarHeartIcon = icon({
  surface: box(24, 24),
  paint: currentLine,
  shapes: [
    heartPage.frame,
    { d: heartPage.header, strokeLinecap: 'butt' },
    heartPage.rings,
    'M17.5 22.25l-4.4-4.3a2.7 2.7 0 0 1 3.85-3.85l.55.55.55-.55a2.7 2.7 0 0 1 3.85 3.85z',
  ],
  properties: { color: '#F0278D' },
})

const notePage = calendarPage({
  x: 0.5,
  y: 2.5,
  width: 13,
  height: 12,
  radius: 1.5,
  ring: 1.5,
  rings: [0.2, 0.5, 0.8],
  corner: [6, 7.4],
})
/**
 * An object and not a string, so that the filled icon can give it another `strokeWidth`.
 */
const notePlus = { d: 'M12 10.25v3.5M10.25 12h3.5' }
const noteShapes = [notePage.frame, notePage.rings, { cx: 12, cy: 12, r: 3.5 }]

/**
 * The view box is square but the surface is wider, so SVG scales by 24 / 16 = 1.5 and centres it.
 * About 21.3 units are then visible across, from -4.7 to 16.7, which leaves room for the circle
 * that ends at x = 15.5.
 */
export const CalendarPlusIcon = icon({
  surface: { width: 32, height: 24, viewBox: '-2 0 16 16' },
  paint: line('currentColor'),
  shapes: [...noteShapes, notePlus],
  properties: { color: '#8F0163' },
})

/**
 * The scale takes the 16-unit drawing to 24 and thickens its lines, too. The plus gets 0.67, which
 * comes out as about 1.
 */
export const CalendarPlusIconFill = icon({
  surface: { ...box(24, 24), fill: '#FCE4F0' },
  paint: line('currentColor'),
  shapes: [{ transform: 'scale(1.5)', shapes: [...noteShapes, { ...notePlus, strokeWidth: 0.67 }] }],
  properties: { color: '#8F0163' },
})

export const EditClipboard = icon({
  paint: currentLine,
  shapes: [
    ...clipboard({
      x: 1.25,
      y: 2.5,
      width: 12,
      height: 13.5,
      radius: 1.5,
      clip: { width: 5, height: 2.5, rx: 1 },
      corner: [7.75, 10.25],
    }),
    'M4.25 7.25h5.5M4.25 10.5h2.5',
    'M13.8 7.8a1.3 1.3 0 0 1 1.85 1.85l-5.4 5.4-2.5.65.65-2.5z',
  ],
  properties: { color: color.calciumTeal500, ...box(18, 18) },
})
