/*
 * Defines the arrows, chevrons, plus signs, dots and other small controls. Icons painted with
 * currentColor name a default colour among their properties, while those with a fixed colour in
 * the paint have no colour property. The arrow helper and the bookmark path are shared, so an edit
 * to either changes two icons.
 */
import { box } from '../box'
import { icon, openIcon } from '../icon'
import { currentLine, darkLine, line, solid } from '../paints'

/**
 * The tip is an arc of radius 1 between y 8.3 and 9.7, which rounds the point and keeps it centred
 * in the height of 18.
 */
export const ArrowRight = icon({
  surface: box(16, 18),
  paint: currentLine,
  shapes: ['M5 3l5.3 5.3a1 1 0 0 1 0 1.4L5 15'],
  properties: { color: '#D6D9DD' },
})

export const CardStyledChevronRight = icon({
  surface: box(16, 17),
  paint: line('#226EAD', 1.5),
  shapes: ['M5 3l5.5 5.5L5 14'],
})

export const OverviewStyledChevronRight = icon({
  surface: box(9, 14),
  paint: line('#A8AEB6', 2.34375),
  shapes: ['M2 2l5 5-5 5'],
})

/**
 * The line gets no width in the paint; strokeWidth sits among the properties instead, beside
 * colour and size.
 */
const arrow = (d: string) =>
  icon({
    surface: { viewBox: '0 0 24 24' },
    paint: line('currentColor'),
    shapes: [d],
    properties: { color: '#D6D9DD', width: 24, height: 24, strokeWidth: 1.5 },
  })

export const ArrowUp = arrow('M12 23V1M1.5 11.5 12 1l10.5 10.5')

/**
 * ArrowUp mirrored top to bottom: each y becomes 24 minus y, so the wings start at 12.5 instead of
 * 11.5.
 */
export const ArrowDown = arrow('M12 1v22M1.5 12.5 12 23l10.5-10.5')

/**
 * The second path is the first turned by half a circle about 12 12: the point 2 10 becomes 22 14.
 * Edit both together to keep the arrows balanced.
 */
export const ArrowsCircle = icon({
  surface: { width: 24, height: 24 },
  paint: line('currentColor', 2),
  shapes: ['M2 10A10.25 10.25 0 0 1 21.5 8M21.5 2.5V8H16', 'M22 14A10.25 10.25 0 0 1 2.5 16M2.5 21.5V16H8'],
  properties: { color: '#F0278D' },
})

export const UpDownArrowsIcon = icon({
  surface: { width: 6, height: 14 },
  paint: { fill: '#595E65' },
  shapes: ['M3 0l3 5H0z', 'M3 14 0 9h6z'],
})

/**
 * A key set to undefined still exists on the object, so style counts among the properties here
 * although it has no default value.
 */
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

export const PlusIconSmall = icon({
  surface: box(10, 10),
  paint: currentLine,
  shapes: ['M5 1.25v7.5M1.25 5h7.5'],
  properties: { color: '#5484A4' },
})

/**
 * With a radius of 2, centres at 2, 11 and 20 make the dots touch the top and bottom of the 22
 * high surface, with gaps of 5.
 */
export const MoreIcon = icon({
  surface: box(4, 22),
  paint: solid,
  shapes: [2, 11, 20].map(cy => ({ cx: 2, cy, r: 2 })),
  properties: { color: '#C4C4C4' },
})

/**
 * The dots are laid out in larger units and scaled down: the middle one at 12.12 times 0.66 lands
 * on 8, the centre of the 16 by 16 surface.
 */
export const EllipsisIcon = icon({
  surface: { width: 16, height: 16, fill: 'currentColor' },
  paint: currentLine,
  shapes: [{ transform: 'scale(0.66)', shapes: [3.6, 12.12, 20.64].map(cx => ({ cx, cy: 12.12, r: 2.62 })) }],
  properties: { color: 'rgb(140, 148, 157)' },
})

/**
 * The lens is a circle of radius 6 with one of 4.5 inside it, drawn in the opposite direction.
 * That keeps the hole open under the nonzero fill rule and leaves a ring 1.5 thick.
 */
export const SearchIcon = openIcon({
  paint: solid,
  shapes: [
    'M6 0a6 6 0 0 1 4.74 9.68l3.04 3.04a.75.75 0 0 1-1.06 1.06l-3.04-3.04A6 6 0 1 1 6 0zm0 1.5a4.5 4.5 0 1 0 0 9 4.5 4.5 0 0 0 0-9z',
  ],
  properties: { color: 'white', width: 14, height: 14 },
})

export const CheckboxIcon = icon({
  surface: { viewBox: '0 0 13 11' },
  paint: currentLine,
  shapes: ['M1.25 6.1l3.4 3.4 7.1-8'],
  properties: { color: '#000', fillColor: 'none', width: 13, height: 11, testID: undefined },
})

const bookmark = 'M3 1h10a2 2 0 0 1 2 2v16l-7-5-7 5V3a2 2 0 0 1 2-2z'

export const BookmarkIcon = icon({
  surface: { viewBox: '0 0 16 20' },
  paint: line('currentColor'),
  shapes: [bookmark],
  properties: { color: '#24262B', secondColor: 'none', width: 16, height: 20, strokeWidth: 1.5 },
  emptyIsUnset: true,
})

/**
 * The fill comes after the spread of darkLine, so it wins over any fill set there.
 */
export const BookmarkedIcon = icon({
  surface: box(16, 20),
  paint: { ...darkLine, fill: '#24262B', fillRule: 'evenodd' },
  shapes: [bookmark],
})

/**
 * Where both paints set the same key, the later currentLine wins, so the order of the two spreads
 * matters.
 */
export const PlayIcon = icon({
  surface: box(8, 12),
  // The line rounds the corners.
  paint: { ...solid, ...currentLine },
  shapes: ['M.75 1.25 7.25 6 .75 10.75z'],
  properties: { color: 'white' },
})
