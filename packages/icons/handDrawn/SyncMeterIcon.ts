/*
 * Draws a meter with two arrows on its screen, as layers in which later shapes cover earlier ones.
 */
import { box } from '../box'
import { icon } from '../icon'

/**
 * The outlines are filled shapes with a hole, not strokes: that of the case runs from x = 4.2 to
 * 4.9, so it is 0.7 wide. The second arrow is the first one turned by half a circle round 12,
 * 9.25, the middle of the screen. The ids in `definitions` have to match the `url(#…)` references.
 */
export const SyncMeterIcon = icon({
  surface: box(24, 24),
  shapes: [
    {
      clipPath: 'url(#sync-meter-frame)',
      shapes: [
        { x: 4.5, y: 0.5, width: 15, height: 23, rx: 4, fill: '#D8DDE6' },
        { x: 6, y: 2, width: 12, height: 20, rx: 2.6, fill: '#E3E8F1' },
        {
          d: 'M8.5.2h7a4.3 4.3 0 0 1 4.3 4.3v15a4.3 4.3 0 0 1-4.3 4.3h-7a4.3 4.3 0 0 1-4.3-4.3v-15A4.3 4.3 0 0 1 8.5.2zm0 .7a3.6 3.6 0 0 0-3.6 3.6v15a3.6 3.6 0 0 0 3.6 3.6h7a3.6 3.6 0 0 0 3.6-3.6v-15A3.6 3.6 0 0 0 15.5.9z',
          fill: '#6E808B',
          fillRule: 'evenodd',
        },
        { x: 7, y: 3, width: 10, height: 12.5, rx: 1.6, fill: 'url(#sync-meter-screen)' },
        { d: 'M12.5 3h2.9A1.6 1.6 0 0 1 17 4.6v7.9z', fill: '#343434' },
        { cx: 12, cy: 19, r: 1.9, fill: '#E3E8F1' },
        {
          d: 'M12 16.8a2.2 2.2 0 0 1 0 4.4 2.2 2.2 0 0 1 0-4.4zm0 .6a1.6 1.6 0 0 0 0 3.2 1.6 1.6 0 0 0 0-3.2z',
          fill: '#6E808B',
          fillRule: 'evenodd',
        },
        {
          d: 'M8.5 8.63A3.55 3.55 0 0 1 14.72 6.97L15.52 6.29 15.6 8.71 13.23 8.22 14.03 7.55A2.65 2.65 0 0 0 9.39 8.79zM15.5 9.87A3.55 3.55 0 0 1 9.28 11.53L8.48 12.21 8.4 9.79 10.77 10.28 9.97 10.95A2.65 2.65 0 0 0 14.61 9.71z',
          fill: '#F0E167',
        },
      ],
    },
  ],
  definitions: [
    { id: 'sync-meter-frame', clip: [{ width: 24, height: 24 }] },
    {
      id: 'sync-meter-screen',
      x1: 13.9391,
      y1: 16.7471,
      x2: 8.55134,
      y2: 4.01237,
      stops: [{ offset: 0 }, { offset: 1, stopColor: '#3A3A3A' }],
    },
  ],
})
