/*
 * Defines four icons, each by one call to icon with its size, its paint and a list of shapes,
 * where path strings and shape objects may stand side by side.
 */
import { box } from '../box'
import { icon } from '../icon'
import { currentLine, darkLine, line } from '../paints'

/**
 * The x values step left while index moves y down, giving corners at 7.8 1.8, then 4.8 4.8, then
 * 1.8 7.8. The white fill lets a later sheet cover the one before it.
 */
export const CopyIcon = icon({
  surface: box(20, 21),
  paint: { ...line('#737981', 1.5), fill: '#fff' },
  shapes: [7.8, 4.8, 1.8].map((x, index) => ({ x, y: 1.8 + 3 * index, width: 9.5, height: 11.5, rx: 1.3 })),
})

export const LargePlayIcon = icon({
  paint: currentLine,
  shapes: [
    {
      d: 'M11 10.06a4 4 0 0 1 6.06-3.43l23.22 13.94a4 4 0 0 1 0 6.86L17.06 41.37A4 4 0 0 1 11 37.94z',
      fill: 'currentColor',
      fillOpacity: 0.5,
      fillRule: 'evenodd',
    },
  ],
  properties: { color: '#ffffff', ...box(48, 48) },
})

export const ShareIcon = icon({
  surface: box(17, 22),
  paint: darkLine,
  shapes: [
    'M5 8.75H3.5a2 2 0 0 0-2 2v8a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-8a2 2 0 0 0-2-2H12',
    'M8.5 14.25v-12.75M4.75 5.25 8.5 1.5l3.75 3.75',
  ],
})

export const TagIcon = icon({
  surface: box(22, 22),
  paint: darkLine,
  shapes: [
    'M1.5 3.5v7.1a2 2 0 0 0 .6 1.4l8 8a2 2 0 0 0 2.8 0l7.1-7.1a2 2 0 0 0 0-2.8l-8-8a2 2 0 0 0-1.4-.6H3.5a2 2 0 0 0-2 2z',
    { cx: 6.5, cy: 6.5, r: 1.5 },
  ],
})
