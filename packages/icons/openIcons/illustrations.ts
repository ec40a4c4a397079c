/*
 * Defines larger line drawings: hands below a heart, a book with a bookmark, a calendar and a
 * light bulb. Only the calendar is computed, by calendarPage; the others are written out as paths.
 */
import { box } from '../box'
import { openIcon } from '../icon'
import { calendarPage } from '../motifs/calendarPage'
import { currentLine, line } from '../paints'

/**
 * The last two paths mirror the two before them round x = 12.5: 4.25 becomes 25 - 4.25 = 20.75,
 * and the arcs' sweep flags are flipped. An edit to one hand needs the same edit in the other.
 */
export const CoachingTab = openIcon({
  surface: { width: 25, height: 23 },
  paint: currentLine,
  shapes: [
    'M12.5 9.75 8.6 5.95a2.4 2.4 0 0 1 3.4-3.4l.5.5.5-.5a2.4 2.4 0 0 1 3.4 3.4z',
    'M4.25 13.75V9.25a1.5 1.5 0 0 0-3 0v6.85c0 .9.35 1.75 1 2.4l3.25 3.25',
    'M6.75 18.7l-2.6-2.8a1.35 1.35 0 0 1 1.95-1.9l3.7 3.8c.6.6.95 1.4.95 2.3v1.65',
    'M20.75 13.75V9.25a1.5 1.5 0 0 1 3 0v6.85c0 .9-.35 1.75-1 2.4l-3.25 3.25',
    'M18.25 18.7l2.6-2.8a1.35 1.35 0 0 0-1.95-1.9l-3.7 3.8c-.6.6-.95 1.4-.95 2.3v1.65',
  ],
})

/**
 * The outline is also filled with a tenth of the line's colour. The spine and the bookmark come
 * later, so they lie over this tint.
 */
export const IconBookBookmark = openIcon({
  surface: box(24, 22),
  paint: line('#684094', 1.5),
  shapes: [
    {
      d: 'M12 4.6C9.6 3 6.3 2.25 2.25 2.25a1 1 0 0 0-1 1v13.5a1 1 0 0 0 1 1c4 0 7.3.75 9.75 2.5 2.45-1.75 5.75-2.5 9.75-2.5a1 1 0 0 0 1-1V3.25a1 1 0 0 0-1-1C17.7 2.25 14.4 3 12 4.6z',
      fill: '#684094',
      fillOpacity: 0.1,
    },
    'M12 4.6v15.65',
    'M14.75 3.4v7.1L17 8.75l2.25 1.75V2.4',
  ],
})

/**
 * The header rule falls at 4.5 + 5 = 9.5 and a row is (18 - 5) / 3 = 4.33 high, so the dots lie at
 * about 13.8 and 18.2. The rings stand at x 7.5 and 17.5.
 */
const weekPage = calendarPage({ x: 2.5, y: 4.5, width: 20, height: 18, radius: 2, header: 5, ring: 2.5 })

/**
 * Rings and header can be joined into one path because both strings begin with an absolute move.
 * The days hold only centres, so the radius is added here.
 */
export const IconCalendar = openIcon({
  surface: box(25, 25),
  paint: line('currentColor'),
  shapes: [
    weekPage.frame,
    weekPage.rings + weekPage.header,
    ...weekPage.days.map(day => ({ ...day, r: 0.5 })),
  ],
  properties: { color: '#DCF3EF' },
  emptyIsUnset: true,
})

/**
 * The bulb's outline is open at the bottom and ends at 24, where the upper edge of the socket
 * closes it.
 */
export const InsightsLightbulb = openIcon({
  surface: box(32, 33),
  paint: line('currentColor', 2),
  shapes: [
    'M12.5 24v-2.1c0-.9-.5-1.7-1.2-2.3a7.5 7.5 0 1 1 9.4 0c-.7.6-1.2 1.4-1.2 2.3V24',
    'M13 14.5l3 3 3-3M16 17.5V24',
    'M12.5 24h7v2a2 2 0 0 1-2 2h-3a2 2 0 0 1-2-2z',
    'M15 31.5h2',
    'M16 1.5v2M2.5 14h2M27.5 14h2M6.5 4.5 8 6M25.5 4.5 24 6',
  ],
  properties: { stroke: '#CB0071' },
})
