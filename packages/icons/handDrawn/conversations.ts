/*
 * Draws two speech bubbles with text, a help drawing and an enlarged handset. The words table is
 * mapped to rounded bars inside the clipped group of ChatBubbles. Phone2 puts a scale in front of
 * the handset's own transform, so the scale applies to the handset as already placed; 2.34375 is
 * 75 divided by 32, and it turns the line width of 1.28 into 3.
 */
import { box } from '../box'
import { icon } from '../icon'
import { handset } from '../motifs/handset'
import { person } from '../motifs/person'
import { speechBubble } from '../motifs/speechBubble'
import { currentLine, dot, line } from '../paints'

/**
 * The as const keeps fillRule as the literal evenodd; otherwise its type would widen to string.
 * Both bubble paths hold an outer and an inner contour, and evenodd leaves the space between them
 * as the visible border.
 */
const outline = { fill: '#37617b', fillRule: 'evenodd' } as const

// Three lines of text: the upper left corner of each word, and its width.
const words = [
  [19, 27, 14],
  [38, 27, 27],
  [70, 27, 13],
  [19, 41, 25],
  [49, 41, 11],
  [65, 41, 18],
  [19, 55, 17],
  [41, 55, 26],
]

/**
 * The id in definitions must equal the name inside the clipPath url. In the words table a gap of 5
 * separates neighbours: the first word spans 19 to 33 and the next starts at 38. A radius of 3 on
 * a height of 6 gives the bars round ends.
 */
export const ChatBubbles = icon({
  surface: box(128, 128),
  shapes: [
    {
      clipPath: 'url(#chat-bubbles-frame)',
      shapes: [
        {
          d: 'M3 22a14 14 0 0 1 14-14H85a14 14 0 0 1 14 14V66a14 14 0 0 1-14 14H48.8a2 2 0 0 0-1.38 .55L29.23 97.96a2.5 2.5 0 0 1-4.23-1.81V82a2 2 0 0 0-2-2H17a14 14 0 0 1-14-14zM9 22a8 8 0 0 1 8-8H85a8 8 0 0 1 8 8V66a8 8 0 0 1-8 8H48.8a8 8 0 0 0-5.53 2.22L31.85 87.15a.5.5 0 0 1-.85-.36V82a8 8 0 0 0-8-8H17a8 8 0 0 1-8-8z',
          ...outline,
        },
        {
          d: 'M105 40.9a2.9 2.9 0 0 1 2.9-2.9H111a14 14 0 0 1 14 14V92a14 14 0 0 1-14 14H107a2 2 0 0 0-2 2V119.37a2.5 2.5 0 0 1-4.18 1.85L84.57 106.52a2 2 0 0 0-1.34-.52H69a14 14 0 0 1-14-14V90.9a2.9 2.9 0 0 1 2.9-2.9H58.1a2.9 2.9 0 0 1 2.9 2.9V92a8 8 0 0 0 8 8H83.22a8 8 0 0 1 5.37 2.07L98.16 110.74a.5.5 0 0 0 .84-.37V108a8 8 0 0 1 8-8H111a8 8 0 0 0 8-8V52a8 8 0 0 0-8-8H107.9a2.9 2.9 0 0 1-2.9-2.9z',
          ...outline,
        },
        ...words.map(([x, y, width]) => ({ x, y, width, height: 6, rx: 3, fill: '#a0ddff' })),
      ],
    },
  ],
  definitions: [{ id: 'chat-bubbles-frame', clip: [{ y: 0.07, width: 128, height: 128 }] }],
})

/**
 * The stem of the question mark ends at 22.4 8.75, and its dot sits straight below at the same x,
 * so move the two together. The outline on the left stops at x 11.25, short of the bubble that
 * starts at 14.5.
 */
export const PhoneHelpIcon = icon({
  surface: box(32, 32),
  paint: currentLine,
  shapes: [
    'M2.75 30.25v-25a3 3 0 0 1 3-3h5.5M2.75 7.25h8.5M21.5 17.5v12.75',
    person(12.12, 21.25, 3),
    speechBubble(14.5, 1.75, 15.75, 12, 2),
    'M20.4 5.75a2 2 0 1 1 2.8 1.8c-.5.25-.8.6-.8 1.2',
    dot(22.4, 11.1),
  ],
  properties: { color: '#017124' },
  emptyIsUnset: true,
})

// The handset is drawn for a view box of 32.
export const Phone2 = icon({
  surface: box(75, 75),
  paint: line('#226EAD', 1.28),
  shapes: [{ ...handset, transform: `scale(2.34375) ${handset.transform}` }],
})
