/*
 * Draws three calendar icons from page motifs, each measured for its own surface. The motif is
 * built once at module load and its parts are then placed into the drawing, so a changed size
 * moves frame, header and rings together.
 */
import { box } from '../box'
import { icon } from '../icon'
import { calendarPage } from '../motifs/calendarPage'
import { currentLine, line } from '../paints'

const checked = calendarPage({ x: 4, y: 5.5, width: 25, height: 24, radius: 3, header: 7.5, ring: 2.5 })

/**
 * Butt ends hold for frame and header, while the rings bring their own round ones: a shape's
 * values are spread after the shared paint.
 */
export const CalendarCheck = icon({
  surface: box(33, 33),
  paint: { ...line('currentColor', 2), strokeLinecap: 'butt' },
  shapes: [
    checked.frame,
    checked.header,
    { d: checked.rings, strokeLinecap: 'round' },
    { d: 'M11.5 21.3l3.5 3.5 6.75-7', ...line('#00ac47', 2) },
  ],
  properties: { color: '#37617b' },
})

const month = calendarPage({ x: 9.5, y: 13.5, width: 56, height: 52, radius: 7, header: 15, ring: 5.5 })

/**
 * No properties are named here, so whatever a caller passes is ignored.
 */
export const SchedulingCalendar = icon({
  surface: box(75, 75),
  paint: line('#226EAD', 3),
  shapes: [month.frame, month.header, month.rings, ...month.days.map(day => ({ ...day, r: 1.5 }))],
})

const scheduled = calendarPage({
  x: 4,
  y: 6,
  width: 25,
  height: 24,
  radius: 3,
  header: 7,
  ring: 2.5,
  corner: [11.5, 13],
})

/**
 * Width and height are properties here, so callers can resize it and the view box scales the
 * shapes along.
 */
export const CalendarScheduled = icon({
  surface: { viewBox: '0 0 36 36' },
  paint: currentLine,
  shapes: [
    scheduled.frame,
    scheduled.header,
    scheduled.rings,
    { cx: 26.5, cy: 26.5, r: 7 },
    'M26.5 22.5v4h3',
  ],
  properties: { color: '#017455', width: '36', height: '36' },
})
