/*
 * Defines status marks: warnings, errors, ticks, bullets and stage circles. Marks in one colour
 * mostly paint with currentColor and name a default, while those with several colours fix them on
 * the shapes. The three large signs with a line of 3 share largeDot, so a change to it alters the
 * error, warning and question marks together.
 */
import { box } from '../box'
import { icon } from '../icon'
import { speechBubble } from '../motifs/speechBubble'
import { currentLine, dot, line, solid } from '../paints'

export const WarningIcon = icon({
  paint: currentLine,
  shapes: [
    'M10.3 3.9 2.2 18.1a2 2 0 0 0 1.7 3h16.2a2 2 0 0 0 1.7-3L13.7 3.9a2 2 0 0 0-3.4 0z',
    'M12 9v5',
    dot(12, 17.25),
  ],
  properties: { color: '#FF9500', ...box(24, 24) },
})

/**
 * The dot of the i is a line only 0.01 long, so what shows comes from its line ends. Its own width
 * of 1.3 makes it heavier than the stem.
 */
export const InfoIcon = icon({
  surface: { viewBox: '0 0 14 14' },
  paint: line('currentColor', 1),
  shapes: [{ cx: 7, cy: 7, r: 5.83 }, 'M7 7v2.75', { d: 'M7 4.5h.01', strokeWidth: 1.3 }],
  properties: { color: '#A8AEB6', width: 14, height: 14 },
})

export const ZMCheck = icon({
  surface: box(64, 64),
  paint: line('currentColor', 8),
  shapes: ['M11 34l14 14 28-31'],
  properties: { color: '#009C7A', style: undefined },
})

/**
 * The view box is displayed at twice its size, which doubles the thickness of the line as well.
 */
export const CheckmarkIcon = icon({
  surface: { viewBox: '0 0 24 25' },
  paint: currentLine,
  shapes: ['M3 13.5l6 6L21 6'],
  properties: { color: '#00AC47', width: 48, height: 50 },
})

/**
 * Circle and tick have different paints, so each shape carries its own and the icon sets no common
 * one.
 */
export const ActiveCheckmarkPathIcon = icon({
  surface: { viewBox: '0 0 12 12' },
  shapes: [
    { cx: 6, cy: 6, r: 6, fill: '#00AC47' },
    { d: 'M3.4 6.2l1.8 1.8 3.4-3.8', ...line('white', 1.25) },
  ],
  properties: { width: 12, height: 12 },
})

/** A dot that is heavier than the lines of 3 beside it. */
const largeDot = (cy: number) => ({ cx: 32, cy, r: 1, fill: 'currentColor' })

/**
 * The dot is filled and also takes the line of 3, so its radius is 1 plus 1.5 and it measures 5
 * across. The circle reaches 31.5 from the centre, just inside the half width of 32.
 */
export const ZMError = icon({
  surface: box(64, 64),
  paint: line('currentColor', 3),
  shapes: [{ cx: 32, cy: 32, r: 30 }, 'M32 16v21', largeDot(46)],
  properties: { color: '#E64238', style: undefined },
})

/**
 * The triangle is symmetrical about x 32: its upper corners at 27.5 and 36.5 add up to 64. The
 * stem and dot lie on that axis.
 */
export const ZMWarning = icon({
  surface: box(64, 64),
  paint: line('currentColor', 3),
  shapes: [
    'M27.5 6.75 2.7 50.15a5.2 5.2 0 0 0 4.5 7.8h49.6a5.2 5.2 0 0 0 4.5-7.8L36.5 6.75a5.2 5.2 0 0 0-9 0z',
    'M32 21v17',
    largeDot(47),
  ],
  properties: { color: '#FF9500', style: undefined },
})

/**
 * The hook ends at 32 37.5, straight above the dot at y 46, so the curve has to keep its end on x
 * 32.
 */
export const CircleQuestionMark = icon({
  surface: box(64, 64),
  paint: line('currentColor', 3),
  shapes: [{ cx: 32, cy: 32, r: 30 }, 'M24 25a8 8 0 1 1 11.5 7.2c-2.3 1.1-3.5 3-3.5 5.3', largeDot(46)],
  properties: { color: '#8C949D' },
})

/** The letters ES. */
const es =
  'M14.52 18.39h-6.27v-9.78h6.12v1.86h-3.91v1.97h3.33v1.84h-3.33v2.25h4.06v1.86zM20.06 18.57q-.96 0-1.92-.36q-.95-.36-1.7-1.05l1.26-1.52q.53 .45 1.17 .74q.65 .28 1.25 .28q.69 0 1.02-.25q.34-.25 .34-.69q0-.46-.38-.68q-.38-.22-1.03-.49l-1.27-.54q-.5-.21-.95-.56q-.45-.35-.73-.88q-.29-.52-.29-1.23q0-.81 .44-1.47q.45-.66 1.23-1.05q.79-.39 1.81-.39q.84 0 1.68 .33q.84 .33 1.47 .96l-1.12 1.4q-.48-.38-.96-.58q-.48-.2-1.07-.2q-.57 0-.91 .23q-.33 .23-.33 .65q0 .45 .42 .67q.43 .23 1.06 .49l1.26 .51q.89 .36 1.41 .99q.53 .63 .53 1.66q0 .81-.44 1.5q-.43 .69-1.26 1.11q-.82 .42-1.99 .42z'

/**
 * The bubble is stroked and the letters are filled, which is why the paint is spread into each
 * shape. Both follow the one colour property.
 */
export const EsIcon = icon({
  surface: box(32, 32),
  shapes: [
    { d: speechBubble(2, 3, 28, 21, 3), ...currentLine },
    { d: es, ...solid },
  ],
  properties: { color: '#017124' },
})

/**
 * Uses the same 12 by 12 space as ActiveCheckmarkPathIcon, so exchanging one for the other does
 * not shift the layout.
 */
export const InActiveCheckmarkPathIcon = icon({
  surface: box(12, 12),
  paint: line('#A8AEB6'),
  shapes: [{ cx: 6, cy: 6, r: 5.5 }],
})

export const CircleIcon = icon({
  surface: { viewBox: '0 0 12 12' },
  paint: solid,
  shapes: [{ cx: 6, cy: 6, r: 5 }],
  properties: { color: '#005234', width: 12, height: 12 },
})

export const RectangleBulletIcon = icon({
  surface: box(11, 11),
  paint: solid,
  shapes: [{ x: 0.5, y: 0.5, width: 10, height: 10 }],
  properties: { color: '#3A3D43' },
})

/**
 * A line is centred on its circle, so the white one of width 2 covers radii 8.5 to 10.5. The white
 * disc hides everything inside 6.5, and a grey ring 2 wide remains.
 */
export const StageCircleNoFill = icon({
  surface: box(22, 22),
  shapes: [
    { cx: 11, cy: 11, r: 9.5, fill: '#D6D9DD', stroke: 'white', strokeWidth: 2 },
    { cx: 11, cy: 11, r: 6.5, fill: 'white' },
  ],
})

/**
 * The white line covers radii 7 to 9: the blue is visible up to 7, and the border touches the edge
 * of the surface.
 */
export const StageCircleBasicFill = icon({
  surface: box(18, 18),
  shapes: [{ cx: 9, cy: 9, r: 8, fill: '#226EAD', stroke: 'white', strokeWidth: 2 }],
})
