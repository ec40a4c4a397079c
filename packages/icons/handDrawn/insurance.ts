/*
 * Draws phones, insurance cards and envelopes with the lines of each part set separately.
 * phoneWithCard computes one composition at a chosen position and scale, and three icons place it
 * alone or inside a circle. Its scale multiplies coordinates but not line widths or the card
 * radius, so callers pass those for their own size.
 */
import { box } from '../box'
import { icon } from '../icon'
import { checkBadge } from '../motifs/checkBadge'
import { envelope } from '../motifs/envelope'
import { insuranceCard } from '../motifs/insuranceCard'
import { phone } from '../motifs/phone'
import { line } from '../paints'

const properties = { color: '#37617B' }

/** A phone, 79 x 86 times the scale large, with an insurance card over its upper right corner. */
const phoneWithCard = (
  x: number,
  y: number,
  scale: number,
  cardRadius: number,
  lines: { phone: number; card: number; marks: number },
) => {
  // The card starts 24 units in and is 55 wide, which gives the 79 of the total width. At x 29 and
  // scale 0.9 it runs from 50.6 to 100.1.
  const cardX = x + 24 * scale
  // Built before the phone, because the height of its frame is needed for the phone outline.
  const card = insuranceCard(cardX, y, 55 * scale, cardRadius)
  // The last argument is the lower left corner of the card that overlaps the phone. The outline is
  // drawn with butt ends, which stop exactly at the end of a line instead of reaching past it.
  const outline = phone(x, y + 11 * scale, 43 * scale, 75 * scale, [cardX, y + card.frame.height])
  return [
    { d: outline, strokeWidth: lines.phone, strokeLinecap: 'butt' as const },
    { ...card.frame, strokeWidth: lines.card },
    { d: card.cross + card.text, strokeWidth: lines.marks },
  ]
}

export const PhoneActionEmailIcon = icon({
  surface: box(91, 91),
  paint: line('currentColor'),
  shapes: phoneWithCard(6, 2.5, 1, 5.5, { phone: 3.5, card: 3, marks: 2 }),
  properties,
})

const thinLines = { phone: 1.5, card: 1.5, marks: 0.5 }

/**
 * The circle's radius of 23.25 plus half its line of 1.5 makes 24, so it just touches the edge of
 * the surface.
 */
export const CircularPhoneActionEmailIcon = icon({
  surface: box(48, 48),
  paint: line('currentColor', 1.5),
  shapes: [{ cx: 24, cy: 24, r: 23.25 }, ...phoneWithCard(11, 9.5, 0.33, 1.25, thinLines)],
  properties,
})

export const PhoneEmailCircleIcon = icon({
  surface: box(126, 124),
  paint: line('currentColor', 1.5),
  shapes: [{ cx: 63, cy: 62, r: 61 }, ...phoneWithCard(29, 23, 0.9, 4, thinLines)],
  properties,
})

/**
 * The point 44 49 is the lower left corner of the envelope: its x is 44, and 3 plus 46 is 49.
 * Update it whenever the envelope moves or changes size.
 */
export const PhoneEmailIcon = icon({
  surface: box(115, 113),
  paint: line('currentColor', 3.5),
  shapes: [phone(10, 19, 52, 91, [44, 49]), { d: envelope(44, 3, 68, 46), stroke: '#23AFFF' }],
  properties,
})

/**
 * From 1.5 to 72.5, plus half the frame line of 3 on either side, the card fills the surface width
 * of 74 exactly.
 */
const card = insuranceCard(1.5, 1.5, 71, 5.5)

/**
 * The cross names its stroke outright, so it does not follow currentColor as the frame and text
 * do.
 */
export const InsuranceCardIcon = icon({
  surface: box(74, 53),
  paint: line('currentColor', 2),
  shapes: [{ ...card.frame, strokeWidth: 3 }, { d: card.cross, stroke: '#37617B' }, card.text],
  properties,
})

const largeCard = insuranceCard(2, 14, 114, 5.5)

/**
 * The view box of 140 by 96 is shown at 92 by 63, about two thirds of its size, so the frame line
 * of 3 appears about 2 wide.
 */
export const CheckedInsuranceCardIcon = icon({
  surface: { viewBox: '0 0 140 96' },
  shapes: [
    { ...largeCard.frame, ...line('currentColor', 3) },
    { d: largeCard.cross + largeCard.text, ...line('currentColor', 2) },
    ...checkBadge(118, 20, 18),
  ],
  properties: { ...properties, width: 92, height: 63 },
})

/**
 * The body runs from 1 to 42 and from 1 to 31, so its line of 2 just reaches the edges. The
 * default size has the proportions of the view box and causes no distortion.
 */
export const CameraIcon = icon({
  // The icon is stretched to its width and height.
  surface: { viewBox: '0 0 43 32', preserveAspectRatio: 'none' },
  paint: line('currentColor', 2),
  shapes: [
    'M4 6h7.5l2.4-3.6A3 3 0 0 1 16.4 1h10.2a3 3 0 0 1 2.5 1.4L31.5 6H39a3 3 0 0 1 3 3v19a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3V9a3 3 0 0 1 3-3z',
    { cx: 21.5, cy: 17.75, r: 7.72 },
  ],
  properties: { ...properties, width: 43, height: 32 },
})
