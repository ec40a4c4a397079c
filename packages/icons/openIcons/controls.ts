/*
 * Defines small interface icons as lines, mostly in the current colour. The paints come from
 * paints.ts, and where a paint has no width the lines inherit one. Surfaces are given in different
 * forms: as box, as a bare width and height, or as a viewBox alone.
 */
import { box } from '../box'
import { openIcon } from '../icon'
import { currentLine, darkLine, dot, line } from '../paints'

export const ChevronUpSmall = openIcon({
  surface: { width: 14, height: 12 },
  paint: darkLine,
  shapes: ['M1 9l6-6 6 6'],
})

/**
 * Only a viewBox is given here, whereas ChevronUpSmall has only a width and height. The drawing
 * area is the same, but the two surfaces are not interchangeable.
 */
export const ChevronDownSmall = openIcon({
  surface: { viewBox: '0 0 14 12' },
  paint: darkLine,
  shapes: ['M1 3l6 6 6-6'],
})

/**
 * The paint leaves out the line width on purpose of inheritance: a width in line would take
 * precedence over the strokeWidth of 3 in the properties.
 */
export const IconChevronLeft = openIcon({
  surface: box(24, 24),
  paint: line('currentColor'),
  shapes: ['M15.5 4.5 8 12l7.5 7.5'],
  properties: { strokeWidth: 3 },
  emptyIsUnset: true,
})

/**
 * With half the line of 1.5 added, each dot reaches 2.5 from its centre, so the row spans 2 to 22.
 */
export const EllipsisHorizontal = openIcon({
  surface: box(24, 24),
  paint: currentLine,
  shapes: [4.5, 12, 19.5].map(cx => ({ cx, cy: 12, r: 1.75 })),
})

export const IconEye = openIcon({
  surface: { width: 24, height: 24 },
  paint: currentLine,
  shapes: [
    'M1.75 12C4 7.8 7.7 5.25 12 5.25S20 7.8 22.25 12C20 16.2 16.3 18.75 12 18.75S4 16.2 1.75 12z',
    { cx: 12, cy: 12, r: 3.25 },
  ],
})

/**
 * A paper clip in one open line. Its three bends have radii of 5.5, 3.67 and 1.83, about 3 to 2 to
 * 1, which keeps the gaps between the strands even.
 */
export const IconFile = openIcon({
  surface: box(16, 24),
  paint: darkLine,
  shapes: ['M13.5 7v10a5.5 5.5 0 0 1-11 0V5.3a3.67 3.67 0 0 1 7.33 0V17a1.83 1.83 0 0 1-3.66 0V7'],
})

export const CheckmarkCircle = openIcon({
  surface: { width: 24, height: 24 },
  paint: currentLine,
  shapes: [{ cx: 12, cy: 12, r: 10 }, 'M7.5 12.4l3.1 3.1 5.9-6.6'],
})

/**
 * The dot is a line of only 0.01, visible through the round caps that come from currentLine. A
 * paint without round caps would make it vanish.
 */
export const StatusError = openIcon({
  surface: { width: 24, height: 24 },
  paint: currentLine,
  shapes: [{ cx: 12, cy: 12, r: 10 }, 'M12 7v6', dot(12, 16.5)],
})

// The two marks on video tiles.
export const IconPlay = openIcon({
  surface: box(96, 96),
  paint: line('currentColor', 6),
  shapes: [
    { cx: 48, cy: 48, r: 43 },
    { d: 'M40 33v30l23-15z', fill: 'currentColor' },
  ],
  properties: { fill: '#000' },
})

/**
 * The arch starts and ends at 38, the upper edge of the body, so they join without a gap. The
 * keyhole's circle drops the line to keep its radius at 6.
 */
export const IconLock = openIcon({
  surface: box(70, 90),
  paint: line('currentColor', 6),
  shapes: [
    { x: 5, y: 38, width: 60, height: 47, rx: 8 },
    'M17 38V23a18 18 0 0 1 36 0v15',
    { cx: 35, cy: 57, r: 6, fill: 'currentColor', stroke: 'none' },
    'M35 57v11',
  ],
  properties: { fill: '#000' },
})
