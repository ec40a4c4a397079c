/*
 * Draws two store badges, 181 by 53, on one common base. The helper lays the plate first and then
 * the badge's own shapes, so artwork and lettering end up above it. Neither badge names any
 * properties, so both ignore what callers pass.
 */
import { box } from '../box'
import { icon, type Drawing } from '../icon'
import { appStore, downloadOnThe, getItOn, googlePlay } from './storeBadgeLettering'

/**
 * The black plate is 1 unit smaller on each side (1 + 179 + 1 = 181), which leaves the grey one
 * visible as a border. Just shapes and definitions are taken over: a surface, paint or properties
 * given here would be dropped.
 */
const storeBadge = ({ shapes, definitions }: Drawing) =>
  icon({
    surface: box(181, 53),
    shapes: [
      { width: 181, height: 53, rx: 7, fill: '#A6A6A6' },
      { x: 1, y: 1, width: 179, height: 51, rx: 6, fill: '#000' },
      ...shapes,
    ],
    definitions,
  })

/**
 * Both pieces start with an absolute M, so they can be joined, also with lettering behind them,
 * without being moved.
 */
const apple =
  'M27.3 21.3c1.2 0 2.7-1.5 5-1.5 2 0 3.7 1 4.8 2.5-1.9 1.2-3 2.9-3 5 0 2.5 1.5 4.3 3.7 5.2-1 3.2-3.3 7.5-5.8 7.5-1.7 0-2.4-1-4.5-1s-2.9 1-4.6 1c-2.9 0-6.3-5.8-6.3-11.4 0-5.4 3.2-8.7 6.4-8.7 2 0 3.2 1.4 4.3 1.4z' +
  'M32 13.2c.3 2.9-2 5.7-5 5.6-.3-2.8 2.2-5.4 5-5.6z'

export const AppleAppStoreDownloadBadge = storeBadge({
  shapes: [{ d: apple + downloadOnThe + appStore, fill: '#fff' }],
})

/**
 * The four coloured pieces meet at 30 26.5 and share their outer corners, so a corner must be
 * moved in both neighbours. Gradient coordinates are in the badge's own units, because icon draws
 * gradients with userSpaceOnUse. An id must match its url(#…) above.
 */
export const GooglePlayStoreDownloadBadge = storeBadge({
  shapes: [
    { d: 'M14.4 9.8c-.4.4-.6 1.1-.6 2v29.4c0 .9.2 1.6.6 2L30 26.5z', fill: 'url(#google-play-left)' },
    {
      d: 'M35.75 20.35l5.15 2.95c2.4 1.4 2.4 5 0 6.4l-5.15 2.95L30 26.5z',
      fill: 'url(#google-play-tip)',
    },
    { d: 'M35.75 32.65 18.1 42.9c-1.5.9-2.9 1-3.7.3L30 26.5z', fill: 'url(#google-play-lower)' },
    { d: 'M35.75 20.35 18.1 10.1c-1.5-.9-2.9-1-3.7-.3L30 26.5z', fill: 'url(#google-play-upper)' },
    { d: getItOn, fill: '#fff', stroke: '#fff', strokeWidth: 0.16, strokeMiterlimit: 10 },
    { d: googlePlay, fill: '#fff' },
  ],
  definitions: [
    {
      id: 'google-play-left',
      x1: 28.6,
      y1: 11.5,
      x2: 7.5,
      y2: 32.6,
      stops: [
        { offset: 0, stopColor: '#00A0FF' },
        { offset: 0.0066, stopColor: '#00A1FF' },
        { offset: 0.2601, stopColor: '#00BEFF' },
        { offset: 0.5122, stopColor: '#00D2FF' },
        { offset: 0.7604, stopColor: '#00DFFF' },
        { offset: 1, stopColor: '#00E3FF' },
      ],
    },
    {
      id: 'google-play-tip',
      x1: 43.8,
      y1: 26.5,
      x2: 13.4,
      y2: 26.5,
      stops: [
        { offset: 0, stopColor: '#FFE000' },
        { offset: 0.4087, stopColor: '#FFBD00' },
        { offset: 0.7754, stopColor: 'orange' },
        { offset: 1, stopColor: '#FF9C00' },
      ],
    },
    {
      id: 'google-play-lower',
      x1: 32.9,
      y1: 29.6,
      x2: 4.3,
      y2: 58.2,
      stops: [
        { offset: 0, stopColor: '#FF3A44' },
        { offset: 1, stopColor: '#C31162' },
      ],
    },
    {
      id: 'google-play-upper',
      x1: 10.3,
      y1: 0.6,
      x2: 23.1,
      y2: 13.4,
      stops: [
        { offset: 0, stopColor: '#32A071' },
        { offset: 0.0685, stopColor: '#2DA771' },
        { offset: 0.4762, stopColor: '#15CF74' },
        { offset: 0.8009, stopColor: '#06E775' },
        { offset: 1, stopColor: '#00F076' },
      ],
    },
  ],
})
