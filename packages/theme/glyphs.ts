import { ZeltoWordmark } from '@zelto/icons/generatedSvgIcons'
import { icon, type Shape } from '@zelto/icons/icon'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { line } from '@zelto/icons/paints'
import { createElement } from 'react'
import { lookupTable } from './lookupTable'

/** An icon made of lines, in a square of 24 by 24. A text is an SVG path. */
const glyph = (...shapes: Shape[]) =>
  icon({
    surface: { viewBox: '0 0 24 24' },
    paint: line('currentColor', 1.75),
    shapes,
    properties: { color: undefined, width: undefined, height: undefined },
  })

const circle = { cx: 12, cy: 12, r: 9.25 }
/** The path of an apple, whose upper middle is at this point. */
const apple = (x: number, y: number) =>
  `M${x} ${y}c-1-.75-1.7-.85-2.3-.7-1.5.3-2.3 1.7-2.1 3.5.25 2.2 1.6 4 2.9 4 .6 0 1-.3 1.5-.3s.9.3 1.5.3c1.3 0 2.65-1.8 2.9-4 .2-1.8-.6-3.2-2.1-3.5-.6-.15-1.3-.05-2.3.7zc0-1 .4-1.9 1.2-2.4`

/** As high as the other icons, but wider. */
const ZeltoLogo: LegacyIcon = ({ color, height }) =>
  createElement(ZeltoWordmark, { fill: color, height, width: (Number(height) * 122) / 48 })

const chevronRight = glyph('M8.25 4.5l7.5 7.5-7.5 7.5')

/** The app's small icons in a single colour, for `FontIcon`. */
export const glyphs = lookupTable<Record<string, LegacyIcon>>({
  'zelto-logo': ZeltoLogo,
  logomark: glyph({ cx: 12, cy: 12, r: 10, strokeWidth: 4 }),

  checkmark: glyph('M4 12.75l5.25 5.25L20 6.5'),
  'dashed-checkmark': glyph({ ...circle, strokeDasharray: '2.4 3.41' }, 'M7.75 12.5l3 3 5.5-6.25'),
  clock: glyph(circle, 'M12 6.5V12l3.75 2.25'),
  close: glyph('M5 5l14 14M19 5 5 19'),
  menu: glyph('M3.5 6h17M3.5 12h17M3.5 18h17'),
  chevron: chevronRight,
  'chevron-right': chevronRight,
  'chevron-up': glyph('M4.5 15.75l7.5-7.5 7.5 7.5'),
  'chevron-down': glyph('M4.5 8.25l7.5 7.5 7.5-7.5'),

  communicate: glyph(
    'M4.5 3.5h9a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2H8l-3.5 3v-3a2 2 0 0 1-2-2v-5a2 2 0 0 1 2-2z',
    'M18.5 8.5h1a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2v3l-3.5-3h-4.5a2 2 0 0 1-2-2',
  ),
  // An apple in a camera's viewfinder, and one in a house.
  foodpic: glyph(
    'M2.75 7V4.75a2 2 0 0 1 2-2H7M17 2.75h2.25a2 2 0 0 1 2 2V7M21.25 17v2.25a2 2 0 0 1-2 2H17M7 21.25H4.75a2 2 0 0 1-2-2V17',
    apple(12, 9.6),
  ),
  foodenvironment: glyph('M2.75 11 12 3l9.25 8M5 9.25V21h14V9.25', apple(12, 11.4)),
  analysis: glyph(
    { cx: 10.25, cy: 10.25, r: 7.5 },
    'M15.75 15.75l5.5 5.5',
    'M7.25 11v2M10.25 7.5V13M13.25 9.5V13',
  ),
  report: glyph(
    'M13.5 2.75H6.5a2 2 0 0 0-2 2v14.5a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V8.75z',
    'M13.5 2.75v6h6',
    'M8.5 13h7M8.5 17h4',
  ),
})
