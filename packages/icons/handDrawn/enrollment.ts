/*
 * Draws icons for forms, calendars, checklists and confirmations, mostly from shared motifs. Their
 * sizes are given among the properties rather than as a surface. Helpers that return several
 * shapes are spread into the list, while envelope and phone supply the path of a single shape.
 */
import { box } from '../box'
import { icon } from '../icon'
import { calendarPage } from '../motifs/calendarPage'
import { checkBadge } from '../motifs/checkBadge'
import { clipboard } from '../motifs/clipboard'
import { envelope } from '../motifs/envelope'
import { phone } from '../motifs/phone'
import { line } from '../paints'

/**
 * Shared by three icons, so a change of colour or size here reaches IconForm, IconHeadset and
 * IconClipboard.
 */
const blue = { color: 'blue', ...box(32, 32) }

export const IconForm = icon({
  paint: line('currentColor', 2.63),
  shapes: [
    { x: 6.97, y: 5.49, width: 18.4, height: 21.03, rx: 2.63 },
    'M11.5 11.4h9.3M11.5 16h9.3M11.5 20.6h5',
  ],
  properties: blue,
})

/**
 * The two strings join into one path; the second opens with an absolute M, so it starts a new
 * contour wherever the first ended.
 */
export const IconHeadset = icon({
  paint: { stroke: 'currentColor', strokeWidth: 2.63 },
  shapes: [
    'M10 14.5H7.5A2 2 0 0 0 5.5 16.5v4a2 2 0 0 0 2 2H10zM22 14.5h2.5a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2H22z' +
      'M7 14.5V13a9 9 0 0 1 18 0v1.5M25 22.5v1a4 4 0 0 1-4 4h-5v-1.3h-3a1.3 1.3 0 0 0 0 2.6h3v-1.3',
  ],
  properties: blue,
})

/**
 * The board spans 7 to 25 across and 6.5 to 27.5 down. Its middle is 16 17, which is where the two
 * strokes of the plus cross.
 */
export const IconClipboard = icon({
  paint: line('currentColor', 1.97),
  shapes: [
    ...clipboard({
      x: 7,
      y: 6.5,
      width: 18,
      height: 21,
      radius: 2.5,
      clip: { width: 8, height: 4, rx: 1.5 },
    }),
    'M16 13v8M12 17h8',
  ],
  properties: blue,
})

/**
 * Kept apart from the icon because its frame, rings and days are placed separately, the days with
 * a style of their own.
 */
const finalSteps = calendarPage({
  x: 5.75,
  y: 8.12,
  width: 21.03,
  height: 18.4,
  radius: 2.63,
  header: 3,
  ring: 2.63,
})

/**
 * Each day is a filled circle of radius 0.66 with a line of 1.31 around it. That makes it about
 * 2.63 across, as thick as the lines of the frame.
 */
export const IconFinalStepsCalendar = icon({
  paint: line('currentColor', 2.63),
  shapes: [
    finalSteps.frame,
    finalSteps.rings,
    ...finalSteps.days.map(day => ({ ...day, r: 0.66, fill: 'currentColor', strokeWidth: 1.31 })),
  ],
  properties: { color: 'blue', ...box(33, 32) },
})

/**
 * Straight edges sit on half units, so a line of width 1 centred at 0.5 covers exactly 0 to 1.
 */
export const ChecklistIcon = icon({
  paint: line('currentColor', 1),
  shapes: [
    'M8.5.5h-6a1 1 0 0 0-1 1v10a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1v-8z',
    'M8.5.5v3h3',
    'M3.5 6.25l.75.75 1.25-1.5M7.5 6.25h2M3.5 9.75l.75.75L5.5 9M7.5 9.75h2',
  ],
  properties: { color: '#595E65', ...box(13, 13) },
})

/**
 * The badge follows the envelope in the list because SVG paints later shapes on top of earlier
 * ones.
 */
export const EmailCheckedIcon = icon({
  shapes: [
    { d: envelope(3, 26, 130, 98), fill: 'none', ...line('currentColor', 5) },
    ...checkBadge(130, 28, 26, {}),
  ],
  properties: { color: '#226EAD', secondColor: '#00AC47', ...box(158, 127) },
})

export const VerifyMobileSuccessIcon = icon({
  shapes: [{ d: phone(2, 12, 62, 104), ...line('currentColor', 3.5) }, ...checkBadge(64, 21, 19)],
  properties: { color: '#37617B', ...box(86, 118) },
})
