/*
 * Defines five filled glyphs, most of them drawn in a coordinate system that differs from the
 * displayed size. A view box, a transform on a group or a rotation in the style brings them to the
 * right size and way up, so the path numbers make sense only together with those settings.
 */
import { box } from '../box'
import { icon } from '../icon'
import { speechBubble } from '../motifs/speechBubble'
import { solid } from '../paints'

/**
 * The path is drawn with y pointing up. The transform maps y to 1338 minus y, so the lower tip at
 * -131 lands on 1469, inside the view box.
 */
export const HeartIcon = icon({
  surface: { width: 21, height: 18, viewBox: '0 -256 1850 1850' },
  paint: solid,
  shapes: [
    {
      transform: 'translate(0 1338) scale(1 -1)',
      shapes: ['M925-131l725 725a512.65 512.65 0 0 1-725 725 512.65 512.65 0 0 1-725-725z'],
    },
  ],
  properties: { color: undefined },
})

/**
 * The inner heart runs in the opposite direction to the outer one, which keeps the middle open.
 * Scaled by 0.82, the axis at 12.8 lands on about 10.5, half the width.
 */
export const HeartOutlineIcon = icon({
  surface: { width: 21, height: 18 },
  paint: solid,
  shapes: [
    {
      transform: 'scale(0.82)',
      shapes: [
        'M12.8 21.64l9.76-9.76A6.9 6.9 0 0 0 12.8 2.12a6.9 6.9 0 0 0-9.76 9.76z' +
          'M12.8 18.81l-8.34-8.35a4.9 4.9 0 0 1 6.93-6.93 2 2 0 0 0 2.82 0 4.9 4.9 0 0 1 6.93 6.93z',
      ],
    },
  ],
  properties: { color: undefined },
})

/**
 * speechBubble yields a path string, so the inner contour can be appended to it. It lies 2 inside
 * the body, and evenodd turns that into a border of 1.6 after scaling.
 */
export const SpeechBubbleIcon = icon({
  surface: box(20, 20),
  paint: { ...solid, fillRule: 'evenodd' },
  shapes: [
    {
      transform: 'scale(0.8)',
      shapes: [
        speechBubble(0.5, 2, 24, 17, 5) +
          'M5.5 4h14a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-14a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z',
      ],
    },
  ],
  properties: { color: undefined },
})

/**
 * The pencil is drawn lying along the x axis around the origin, then moved to the view box centre
 * and turned by 45 degrees. With the 270 of the style, its tip points to the lower left.
 */
export const PencilIcon = icon({
  surface: { viewBox: '0 -51.2 1024 1024', style: { transform: [{ rotate: '270deg' }] } },
  paint: { ...solid, transform: 'translate(512 460.8) rotate(45)' },
  shapes: ['M-560 0l230-115h660v230h-660z', 'M385-115h125a50 50 0 0 1 50 50V65a50 50 0 0 1-50 50H385z'],
  properties: { color: undefined, width: 24, height: 23 },
})

/**
 * The half turn in the style sets the bell upright, so paths and rotation must change together.
 */
export const BellIcon = icon({
  surface: { viewBox: '51.2 -51.2 921.6 1023.2', style: { transform: [{ rotate: '180deg' }] } },
  paint: solid,
  // Upside down.
  shapes: [
    'M512 930a70 70 0 0 0 70-70v-20c150-35 250-160 250-320V330c0-70 90-90 90-150a40 40 0 0 0-40-40H142a40 40 0 0 0-40 40c0 60 90 80 90 150v190c0 160 100 285 250 320v20a70 70 0 0 0 70 70z',
    'M402 90h220a110 110 0 0 0-220 0z',
  ],
  properties: { color: undefined, width: 24, height: 23 },
})
