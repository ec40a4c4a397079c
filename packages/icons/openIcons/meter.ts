/*
 * Defines a pair of circling arrows, a lightning bolt and a broken, crossed-out bolt. Their paint
 * has no line width, so it is inherited.
 */
import { box } from '../box'
import { openIcon } from '../icon'
import { line } from '../paints'

/**
 * The second arrow is the first after a half turn round 8, 8: 1.75, 6.75 becomes 14.25, 9.25.
 */
export const SyncIcon = openIcon({
  surface: box(16, 16),
  paint: line('currentColor'),
  shapes: [
    'M1.75 6.75A6.4 6.4 0 0 1 13.6 5M14 1.75v3.5h-3.5',
    'M14.25 9.25A6.4 6.4 0 0 1 2.4 11M2 14.25v-3.5h3.5',
  ],
  properties: { stroke: '#FFFFFF' },
})

export const MeterPairedIcon = openIcon({
  surface: box(9, 16),
  paint: line('currentColor'),
  shapes: ['M5.6 1 1 8.9h3L3.4 15 8 7.1H5z'],
  properties: { stroke: '#005234' },
})

/**
 * The two halves of the bolt are likewise half turns of each other, here round 7, 8, and the slash
 * passes through that point.
 */
export const MeterNotPairedIcon = openIcon({
  surface: box(14, 16),
  paint: line('currentColor'),
  shapes: ['M1.5 2.5l11 11', 'M6.1 4.4 8.8 1l-.5 5.6H12l-1.7 2.1', 'M7.9 11.6 5.2 15l.5-5.6H2l1.7-2.1'],
  properties: { stroke: '#E64238' },
})
