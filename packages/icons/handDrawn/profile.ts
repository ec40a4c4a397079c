/*
 * Draws the icons of the profile menu, nearly all through rowIcon, which gives them the same size
 * and line and leaves only colour and shapes to choose. The clock shapes are computed from their
 * centre so that a second, slightly larger icon can use them.
 */
import { box } from '../box'
import { icon, type Shape } from '../icon'
import { clipboard } from '../motifs/clipboard'
import { envelope } from '../motifs/envelope'
import { handset } from '../motifs/handset'
import { person } from '../motifs/person'
import { speechBubble } from '../motifs/speechBubble'
import { currentLine, dot, line } from '../paints'

/** The icon of a row of the profile menu. */
const rowIcon = (color: string, shapes: Shape[]) =>
  icon({ surface: { width: 32, height: 32 }, paint: currentLine, shapes, properties: { color } })

/**
 * The shoulders end at 5.8 27 and 26.2 27, both on the circle of radius 15, so the arc meets the
 * ring without a gap.
 */
export const UserCircle = rowIcon('#23AFFF', [
  { cx: 16, cy: 16, r: 15 },
  { cx: 16, cy: 13, r: 7 },
  'M5.8 27a14.5 14.5 0 0 1 20.4 0',
])

export const UserId = rowIcon('#E64238', [
  ...clipboard({ x: 1, y: 6, width: 30, height: 22, radius: 2.5, clip: { width: 7, height: 6, rx: 1.5 } }),
  person(10, 15, 2.75),
  'M19 15.5h7M19 20.5h7',
])

export const UserWarning = rowIcon('#E64238', [
  { cx: 12.5, cy: 8.5, r: 7 },
  'M1 28.5a11.5 10.5 0 0 1 16-9',
  'M21.7 16.2l-6 11.3a1.5 1.5 0 0 0 1.3 2.2h12a1.5 1.5 0 0 0 1.3-2.2l-6-11.3a1.5 1.5 0 0 0-2.6 0z',
  'M23 20.5v3.75',
  dot(23, 26.75),
])

export const Email = rowIcon('#F0278D', [envelope(1, 5, 30, 22)])

export const Phone = rowIcon('#009C7A', [handset])

/**
 * One number serves as both centre coordinates, so the surface has to be square. For 16 the path
 * is M16 8v8l5.5 5.5: down to the centre, then out to 21.5 21.5.
 */
const clock = (x: number) => [{ cx: x, cy: x, r: 14 }, `M${x} ${x - 8}v8l5.5 5.5`]

export const Clock = rowIcon('#9661B4', clock(16))

export const Clock2 = icon({
  surface: box(33, 33),
  paint: line('currentColor', 2),
  shapes: clock(16.5),
  properties: { color: '#37617b' },
})

/**
 * The dots are 6 apart and centred in the bubble, which spans 2 to 30 across and 2 to 24 down,
 * giving the middle 16 13.
 */
export const CommentBubble = rowIcon('#FF9500', [
  speechBubble(2, 2, 28, 22),
  ...[10, 16, 22].map(x => dot(x, 13)),
])

/**
 * Both rings are centred on 14 17, where the arrow starts. They are open at the upper right to
 * leave room for its shaft.
 */
export const MarketingTargetBullseye = rowIcon('#9661B4', [
  'M20.1 5.52a13 13 0 1 0 5.38 5.38M16.39 10.42a7 7 0 1 0 4.19 4.19',
  'M6.5 27.6 4.25 31M21.5 27.6l2.25 3.4',
  'M14 17 27 4M24.25 6.75v-3.5L27 1v3h3l-2.25 2.75z',
])
