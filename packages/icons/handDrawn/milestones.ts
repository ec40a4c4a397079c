/*
 * Draws a book, a calendar with ticks and two markers for a course of stages. Some shapes refer to
 * a clip or a gradient by id, and the matching entry in definitions must carry the same id or the
 * reference finds nothing.
 */
import { box } from '../box'
import { icon } from '../icon'
import { calendarPage } from '../motifs/calendarPage'
import { checkMark } from '../motifs/checkMark'
import { leftPage } from '../motifs/openBook'
import { line } from '../paints'

/**
 * The shapes start at x 0 and y 0; the translate in the paint makes room for the lines at the left
 * and top edges.
 */
export const CourseIcon = icon({
  surface: box(17, 16),
  paint: { ...line('#737981', 1), transform: 'translate(.5 1)' },
  shapes: [leftPage, 'M8 3.5 12.5 0v9.75L8 14z', 'M12.5 2c.8-.2 1.6-.25 2.5-.25v10.5c-3 0-5.3.65-7 1.75'],
})

const page = calendarPage({ x: 1.5, y: 2.5, width: 13, height: 12, radius: 2, ring: 1 })

/**
 * Takes the frame and rings of the page but not its days. Two rows of a tick and a line, 4 apart,
 * stand in their place.
 */
export const ActivityIcon = icon({
  surface: box(16, 16),
  paint: line('#70757B', 1),
  shapes: [
    {
      clipPath: 'url(#activity-frame)',
      shapes: [page.frame, page.rings, 'M4 7.1l1 1 1.9-2M9 7.1h3M4 11.1l1 1 1.9-2M9 11.1h3'],
    },
  ],
  definitions: [{ id: 'activity-frame', clip: [{ width: 16, height: 16 }] }],
})

/**
 * The white line of 3 covers radii 8 to 11, so the green shows up to 8 and the border ends at the
 * surface edge.
 */
export const StageCircleCheckFill = icon({
  surface: box(22, 22),
  shapes: [
    { cx: 11, cy: 11, r: 9.5, fill: '#017124', stroke: 'white', strokeWidth: 3 },
    { d: checkMark, fill: 'white', fillRule: 'evenodd', transform: 'translate(11 11) scale(.5)' },
  ],
})

/**
 * The stops are transparent at both ends, so the line fades out above and below. Full colour holds
 * from about y 39 to 90, which includes the circle's centre at 45.
 */
export const PointOnLine = icon({
  surface: box(18, 141),
  shapes: [
    { d: 'M9 0v141', stroke: 'url(#fading-line)' },
    { cx: 9, cy: 45, r: 8, fill: '#226EAD', stroke: 'white', strokeWidth: 2 },
  ],
  definitions: [
    {
      id: 'fading-line',
      x1: 9.00001,
      y1: 7.05,
      x2: 7.28411,
      y2: 119.824,
      stops: [
        { offset: 0, stopColor: '#E4E5E7', stopOpacity: 0 },
        { offset: 0.286458, stopColor: '#E4E5E7' },
        { offset: 0.518849, stopColor: '#E4E5E7' },
        { offset: 0.739583, stopColor: '#E4E5E7' },
        { offset: 1, stopColor: '#E4E5E7', stopOpacity: 0 },
      ],
    },
  ],
})
