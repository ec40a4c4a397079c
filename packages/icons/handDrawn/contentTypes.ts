/*
 * Draws small line icons in two families that share some of their shapes. card fixes the line
 * colour in the paint, while milestone paints with currentColor on a 24 by 24 surface and hands
 * the colour over as a property. The study and television lists feed both families: card uses them
 * at their own size, and enlarged wraps them in a scaled group before calling milestone. A change
 * to either list therefore shows in two icons.
 */
import { box } from '../box'
import { icon, type Shape } from '../icon'
import { leftPage, spine } from '../motifs/openBook'
import { person } from '../motifs/person'
import { questionMark } from '../motifs/questionMark'
import { speechBubble } from '../motifs/speechBubble'
import { currentLine, line } from '../paints'

// On content cards.

const study = [
  leftPage,
  spine,
  'M8 3.5c1.7-1.1 4-1.75 7-1.75v5.5',
  'M3 4.75q1.6.1 3 .6M3 7.25q1.6.1 3 .6M3 9.75q1.6.1 3 .6M13 4.75q-1.6.1-3 .6',
  'M11.25 12V8.25a.9.9 0 0 1 1.8 0V11l1.65.35a1 1 0 0 1 .8 1.15l-.4 2.75M11.25 12l-.7-.6a.8.8 0 0 0-1.1 1.15l2.2 2.7',
]

/**
 * Drawn for a surface 14 wide, with the screen running from 0.5 to 13.5. VideoIcon relies on that
 * width for its sideways shift.
 */
const television = [
  { x: 0.5, y: 4.5, width: 13, height: 9, rx: 1.5 },
  'M4.25 1 7 4.5 9.75 1M4 13.5 3.5 15.25M10 13.5l.5 1.75',
  'M5.75 7v4L9 9z',
]

/**
 * The width and height must match the space the shapes were drawn for, since nothing here scales
 * them. Callers that leave out the colour get the lighter grey.
 */
const card = (width: number, height: number, shapes: Shape[], color = '#737981') =>
  icon({ surface: box(width, height), paint: line(color), shapes })

export const StudyIcon = card(16, 16, study, '#595E65')

export const TvWatchIcon = card(14, 16, television, '#595E65')

/**
 * The headband ends at y 9, where the two earpieces start. The earpieces mirror each other about x
 * 8: one spans 1 to 4, the other 12 to 15.
 */
export const AudioListenIcon = card(
  16,
  16,
  [
    'M2.5 9V7.5a5.5 5.5 0 0 1 11 0V9',
    { x: 1, y: 9, width: 3, height: 5.5, rx: 1 },
    { x: 12, y: 9, width: 3, height: 5.5, rx: 1 },
  ],
  '#595E65',
)

export const CartIcon = card(16, 16, [
  'M.75 1.25h1.4a1 1 0 0 1 .98.8L4.85 10.7a1 1 0 0 0 .98.8h7.42',
  'M3.4 3.5h11.85l-1.3 5a1 1 0 0 1-.97.75H4.55',
  'M7 5.25v2.25M9.25 5.25v2.25M11.5 5.25v2.25',
  { cx: 6.5, cy: 14, r: 1 },
  { cx: 12, cy: 14, r: 1 },
])

export const RestaurantIcon = card(16, 16, [
  { cx: 3.75, cy: 2.5, r: 1.75 },
  'M3.75 6.25v4.25h3.5v4.75M4 7.25l3.25 1',
  'M1 6.5v5.5h3.5M1.5 12v3.25',
  'M9 8.5h6.5M12.25 8.5v6.75M10.5 15.25h3.5',
  'M11 4.75h2.5l-.4 3.75h-1.7z',
])

export const FoodIcon = card(13, 16, [
  'M1 .75v3.5a2.25 2.25 0 0 0 4.5 0V.75M3.25.75v14.5',
  'M11.75 15.25V.75c-2 .9-3.25 3.2-3.25 6.25v2.5a.5.5 0 0 0 .5.5h2.75',
])

export const CommunityIcon = card(18, 18, [
  person(3.75, 6, 1.9),
  person(13, 2.75, 1.9),
  speechBubble(8.5, 10.25, 9, 5.25, 1),
  'M10.75 12h4.5M10.75 13.75h3',
])

export const RecipeIcon = card(16, 18, [
  { x: 1, y: 4.5, width: 4, height: 9, rx: 1 },
  'M2.25 4.5V1.75a.75.75 0 0 1 1.5 0V4.5M2.25 13.5v2.75a.75.75 0 0 0 1.5 0V13.5',
  'M11.5 10.5C8.9 8.6 8 6.3 8 4.5a3.5 3.5 0 0 1 7 0c0 1.8-.9 4.1-3.5 6z',
  'M11.5 10.5c-1-1.8-1.25-4-1.25-5.5C10.25 2.7 10.7 1 11.5 1s1.25 1.7 1.25 4c0 1.5-.25 3.7-1.25 5.5z',
  'M10.75 11v5.25a.75.75 0 0 0 1.5 0V11',
])

// In the treatment journey.

const milestone = (color: string, shapes: Shape[], paint = currentLine) =>
  icon({ surface: box(24, 24), paint, shapes, properties: { color } })

/** A drawing of the content cards enlarged by half, and its lines with it. */
const enlarged = (color: string, shapes: Shape[], x = 0) =>
  milestone(color, [{ transform: `translate(${x} 0) scale(1.5)`, shapes }], line('currentColor', 1))

/**
 * The study shapes are 16 wide, and 16 times 1.5 fills the 24 of the surface, so no shift is
 * needed. The line of width 1 is scaled too and comes out 1.5 wide.
 */
export const ReadingIcon = enlarged('#23AFFF', study)

/**
 * Television is 14 wide and grows to 21, leaving 3 units over; a shift of 1.5 centres it. The
 * translate stands before the scale, so the shift itself is not enlarged: x 0.5 lands on 2.25 and
 * 13.5 on 21.75.
 */
export const VideoIcon = enlarged('#E64238', television, 1.5)

export const QuizIcon = milestone('#9661B4', [speechBubble(2, 2.25, 20, 15.5), ...questionMark])

export const TaskIcon = milestone('#00AC47', [
  { x: 2, y: 2, width: 20, height: 20, rx: 3 },
  'M6 8.5l1.5 1.5 2.5-3M13 8.5h5M6 15.5l1.5 1.5 2.5-3M13 15.5h5',
])

export const TipIcon = milestone('#FF9500', [
  'M9.5 17v-1.1c0-.6-.3-1.2-.8-1.6a5.6 5.6 0 1 1 6.6 0c-.5.4-.8 1-.8 1.6V17',
  'M12 17v-6a1.4 1.4 0 1 0-1.4 1.4h2.8A1.4 1.4 0 1 0 12 11',
  'M9.5 17h5v1.75a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2zM11.5 23h1',
  'M12 1v1.25M4.6 3.1l.9.9M19.4 3.1l-.9.9M1.75 10h1.25M21 10h1.25',
])
