/*
 * Builds the table of drawings for people, families, health and hand signs. Heads, shoulders and
 * hair are kept as small shapes on one common grid, and helpers put them together as pairs,
 * groups, a parent with a baby or a person in a bubble. `placed` brings such a figure to its spot
 * and size, and `outline` or `fillableOutline` makes the drawing. The table is evaluated when the
 * module loads, so the pieces and helpers have to be declared above it.
 */
import { type Shape } from '@zelto/icons/icon'
import { medicalCross } from '@zelto/icons/motifs/medicalCross'
import { speechBubble } from '@zelto/icons/motifs/speechBubble'
import { fillableOutline, outline, placed } from '../drawing'
import { circle, laptop, smartphone } from '../frames'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

// Thumbs up: the fist alone, and the hand with its cuff.
const fist =
  'M4.75 11.5l4.1-7.6a1.5 1.5 0 0 1 1.3-.8 2.6 2.6 0 0 1 2.5 3.2l-.8 3.2h5.3a2.75 2.75 0 0 1 2.7 3.3l-1.1 5.25a2.75 2.75 0 0 1-2.7 2.2h-9a2.3 2.3 0 0 1-2.3-2.3z'
/**
 * Its straight left edge runs from 11.25 down to 20.25, the same heights as `cuff`, so the two
 * line up when drawn together. Change these numbers in both paths or in neither.
 */
const hand =
  'M8.5 11.25l3.1-7.1a1.4 1.4 0 0 1 1.3-.85A2.35 2.35 0 0 1 15.2 6l-.7 3.5h4.3a2.5 2.5 0 0 1 2.45 3l-1.2 5.75a2.5 2.5 0 0 1-2.45 2H8.5z'
/**
 * A closed path of its own, so a fill covers it too, while the gap from 5.5 to the hand's edge at
 * 8.5 stays open.
 */
const cuff = 'M2.75 11.25H5.5v9H2.75z'
/**
 * A half turn round the centre of the grid, not a mirror image: a point x, y goes to 24 - x, 24 -
 * y. The fist's start at 4.75, 11.5 lands at 19.25, 12.5, so the thumb points down and the cuff
 * moves to the right side. Hand and cuff have to share one call to keep their places.
 */
const turned = (...shapes: string[]) => ({ transform: 'rotate(180 12 12)', shapes })

// Heads and shoulders, round 12, 12. A head with its hair fits onto the persons of the sets, too.
const head = { cx: 12, cy: 7, r: 4 }
/**
 * The head reaches from 3 to 11 and the shoulders, a half circle with the radius 6, from 15 to 21.
 * The whole figure is thus 18 high with its middle at 12, which the positions given to `placed`
 * count on.
 */
const neutral: Shape[] = [head, 'M6 21a6 6 0 0 1 12 0']
/**
 * Starts on the head's left edge at 8, 7 and ends near its right edge at 16, 6.6, so it fits only
 * a head with the centre 12, 7 and the radius 4.
 */
const shortHair = 'M8 7q4 0 5.4-3 .8 2.4 2.6 2.6'
/**
 * Two strands that start on the head's edges at 8 and 16 and fall outwards to a height of 12.6,
 * below the chin at 11 but above the shoulders.
 */
const longHair = 'M8 7q0 4-1.8 5.6M16 7q0 4 1.8 5.6'
/**
 * Lists like this one are spread wherever they are passed on. `shapesOf` takes an array for an
 * outline of an icon set and would read each shape in it as a tag with its attributes.
 */
const man = [...neutral, shortHair]
const woman = [...neutral, longHair]

/**
 * The centres lie 5.1 to either side of 12. Shoulders 12 wide shrink to 8.16 at a scale of 0.68,
 * so the left figure ends at about 10.98 and the right one begins at 13.02. A larger scale soon
 * closes that gap.
 */
const two = (left: Shape[], right: Shape[]) =>
  outline(placed(6.9, 12, 0.68, ...left), placed(17.1, 12, 0.68, ...right))
/** One in front of two others, of whom it hides a shoulder. */
const three = (hair: Shape[], hairBehind = hair) =>
  outline(
    placed(12, 15.8, 0.6, ...neutral, ...hair),
    placed(6, 8.2, 0.6, head, 'M6 21a6 6 0 0 1 6-6', ...hairBehind),
    placed(18, 8.2, 0.6, head, 'M18 21a6 6 0 0 0-6-6', ...hairBehind),
  )
/**
 * Takes a head with or without hair, but no shoulders, because the paths below draw the parent's
 * back and the bundle in its arms. At a scale of 0.75 the parent's head comes to 8.75, 5.75 with a
 * radius of 3, clear of the baby's head at 17, 11.
 */
const withBaby = (...parent: Shape[]) =>
  outline(
    placed(8.75, 9.5, 0.75, ...parent),
    'M3 21v-3.25a6 6 0 0 1 2.75-5',
    { cx: 17, cy: 11, r: 2.25 },
    'M13.4 13.1L9 15.5a2.6 2.6 0 0 0 2.1 4.75l7-2.75a2.9 2.9 0 0 0 1.8-3.25',
  )

/**
 * Two units higher than the shared `bubble`, which leaves room for a whole person.
 */
const largeBubble = speechBubble(3, 2.75, 18, 15, 3)
/**
 * The position is the middle of the bubble: 3 + 18 / 2 is 12 and 2.75 + 15 / 2 is 10.25. A figure
 * 18 high becomes 10.8 high and reaches from 4.85 to 15.65, inside the bubble's 2.75 to 17.75. If
 * the bubble changes, these numbers have to follow.
 */
const inBubble = (person: Shape[]) => outline(largeBubble, placed(12, 10.25, 0.6, ...person))

/** Its lower right corner is left to a mark. */
const cutPhone = 'M12 21H8a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v7M11 4h2'

const leftSole =
  'M8.75 18.5a1.4 1.4 0 0 1-1.4-1.4c0-1 .2-1.4-.1-2.6-.4-1.5.2-3 1.5-3s2.1 1.3 2 3c-.1 1.3-.6 1.6-.6 2.6a1.4 1.4 0 0 1-1.4 1.4z'
/**
 * Mirrors the left sole at the vertical line x = 12: x becomes 24 - x and y stays, so the heel at
 * 8.75, 18.5 lands at 15.25, 18.5.
 */
const rightSole = { transform: 'matrix(-1 0 0 1 24 0)', shapes: [leftSole] }

/**
 * Only the two likes and the two thumbs use `fillableOutline`; a test holds that a fill leaves an
 * ordinary outline alone. Frames that are lists, such as `laptop`, are spread, while `circle` and
 * `largeBubble` are single shapes. Marks on `cutPhone` belong in its open corner, where its lines
 * stop at 12, 21 and 18, 12: the cross round 18, 18 and the plus round 18.5, 18.5 both fit there.
 */
export const people = {
  'alert-user': outline(tabler.userExclamation),
  'baby-boy': outline(tabler.moodKid),
  'baby-hold': withBaby(head),
  'baby-mother': withBaby(head, longHair),
  'blood-drop': outline(tabler.droplet),
  'blood-drop-2': outline(tabler.droplet, 'M15.5 14.25a3.5 3.5 0 0 1-3 3'),
  'blood-droplets': outline(tabler.droplets),
  'cursor-hand': outline(tabler.handFinger),
  'diabetes-reverse': outline(placed(12, 12, 0.5, tabler.droplet), 'M4.25 7.5A9 9 0 1 1 3 12M4 3v4.5h4.5'),
  dislike: fillableOutline(turned(fist)),
  'family-add-new-member': outline(tabler.usersPlus),
  'family-child': outline(
    { cx: 8.5, cy: 8, r: 2.75 },
    'M8.5 13v4.5L6 21M8.5 17.5L11 21M4 13.5l4.5.5 6-2q3-1.5 3-3.5',
    { cx: 17.5, cy: 5.5, rx: 2.5, ry: 3 },
  ),
  'family-father': outline(placed(8.5, 11.5, 0.95, tabler.man), placed(18.5, 16.25, 0.5, tabler.man)),
  'family-grandfather': outline(tabler.old),
  'family-grandmother': outline(
    { cx: 9.5, cy: 7, r: 2.5 },
    { cx: 9.5, cy: 3.25, r: 0.75 },
    'M9.5 11.5L5 18h9zM8 18v3M11 18v3M10 12l5.5 2.25M15.5 21v-6.75a2 2 0 0 1 4 0',
  ),
  'family-heart': outline(
    placed(7, 15.25, 0.65, ...man),
    placed(17, 15.25, 0.65, ...woman),
    placed(12, 5, 0.35, tabler.heart),
  ),
  'family-hold': outline(tabler.friends),
  'family-home': outline(lucide.houseHeart),
  'family-mother': outline(placed(8.5, 11.5, 0.95, tabler.woman), placed(18.5, 16.25, 0.5, tabler.man)),
  'family-umbrella-protect': outline(
    'M3 10.25a9 7.5 0 0 1 18 0zM12 10.25v10.5',
    placed(6.75, 17.1, 0.45, ...neutral),
    placed(17.25, 17.1, 0.45, ...neutral),
  ),
  'first-aid': outline(tabler.firstAidKit),
  'gender-female': outline(tabler.genderFemale),
  'gender-gay': outline(
    { cx: 8, cy: 11.25, r: 4.25 },
    { cx: 12.5, cy: 15.75, r: 4.25 },
    'M11 8.25L15.25 4M12.5 4h2.75v2.75M15.5 12.75l4.25-4.25M17 8.5h2.75v2.75',
  ),
  'gender-hetero': outline(
    { cx: 8, cy: 10.5, r: 4 },
    { cx: 14, cy: 10.5, r: 4 },
    'M8 14.5V21M5.5 18h5M16.8 7.7L21 3.5M17.25 3.5H21v3.75',
  ),
  'gender-lesbian': outline(
    { cx: 8.5, cy: 8, r: 4.5 },
    { cx: 15.5, cy: 8, r: 4.5 },
    'M8.5 12.5v8M6 17h5M15.5 12.5v8M13 17h5',
  ),
  'gender-male': outline(tabler.genderMale),
  'gender-symbol': outline(tabler.genderBigender),
  'gender-transgender': outline(tabler.genderTransgender),
  'headphones-customer-support': outline(tabler.headset),
  'headphones-customer-support-question': outline(tabler.headset, placed(12, 12, 0.45, tabler.questionMark)),
  'heart-beat': outline(tabler.heartbeat),
  'heart-beat-up': outline(lucide.heartPulse),
  like: fillableOutline(fist),
  'like-plus-bubble': outline(largeBubble, placed(8.9, 10.25, 0.45, fist), 'M16.5 8.5V12M14.75 10.25h3.5'),
  'like-plus-one': outline(placed(9.5, 14, 0.8, fist), 'M15 5.5h3.5M16.75 3.75v3.5M20 4l1.25-.75v4.5'),
  'like-shine': outline(placed(12, 14.25, 0.75, fist), 'M11 2.75v2M4.75 5l1.4 1.4M17.25 5l-1.4 1.4'),
  'love-it': outline(tabler.heart),
  'love-it-hand-give': outline(lucide.handHeart),
  'medical-clipboard': outline(lucide.clipboardPlus),
  'medical-doctor': outline(lucide.userRoundStethoscope),
  'medical-hands': outline(placed(12, 14.5, 1, lucide.handHelping), medicalCross(15, 5.5, 6)),
  'medical-head': outline(
    'M7 21v-4a7.5 7.5 0 1 1 11.4-7l1.9 3.5a.6.6 0 0 1-.5.9h-1.4v2.1a2 2 0 0 1-2 2H14V21',
    medicalCross(11, 10.25, 6.5),
  ),
  'medical-health-data': outline(tabler.clipboard, 'M8 14h1.75l1.25-2.5 2 5 1.25-2.5H16'),
  'medical-heart': outline(tabler.heart, 'M12 8.75v6M9 11.75h6'),
  'medical-laptop': outline(...laptop, medicalCross(12, 10, 7)),
  'medical-phone': outline(cutPhone, medicalCross(18, 18, 7)),
  'medical-phone-1': outline(tabler.deviceMobileHeart),
  'medical-phone-app': outline(...smartphone, medicalCross(12, 10, 7)),
  'medical-tool-stethoscope': outline(tabler.stethoscope),
  'medical-tool-syringe': outline(tabler.vaccine),
  'medication-bottle': outline(lucide.pillBottle),
  'medication-pill': outline(tabler.pill),
  'medication-tablets': outline(tabler.pills),
  'multiple-circle': outline(circle, placed(12.25, 12, 0.52, tabler.users)),
  'multiple-man': three([shortHair]),
  'multiple-man-woman': three([longHair], [shortHair]),
  'multiple-man-woman-1': two(man, woman),
  'multiple-neutral': three([]),
  'multiple-neutral-1': outline(lucide.usersRound),
  'multiple-users': outline(tabler.users),
  'multiple-woman': three([longHair]),
  'multiple-woman-1': two(woman, woman),
  'network-user': outline(
    'M20.95 11A9 9 0 1 0 11 20.95M3.5 9h17M3.5 15h8M11.5 3a17 17 0 0 0 0 18M12.5 3a17 17 0 0 1 2.4 8',
    placed(17.75, 17, 0.5, ...neutral),
  ),
  'network-users': outline(
    { cx: 12, cy: 8, r: 5.25 },
    'M6.75 8h10.5M12 2.75a8 8 0 0 0 0 10.5M12 2.75a8 8 0 0 1 0 10.5',
    placed(5.25, 17.4, 0.45, ...neutral),
    placed(18.75, 17.4, 0.45, ...neutral),
  ),
  'organ-brain': outline(tabler.brain),
  'organ-liver': outline(
    'M2.75 13C2.75 7.5 6.5 4.5 12 4.5c4 0 7 .5 9.25 2 .5 3-2 5.5-5.75 6.5-2.5.75-4 2-5.5 4.5-1 1.75-2.5 2.25-4 1.75-2-.75-3.25-3.25-3.25-6.25z',
    'M13.5 4.5c0 3 .5 5.5 2 8.5M12.5 15.25c2.5 1.25 3 3.25 2 4.5s-3.25.75-3.5-1.75',
  ),
  'organ-stomach': outline(
    'M8.5 2.75V9c0 3-1 5-3 5A2.75 2.75 0 0 0 2.75 17v4M12 2.75V5.5',
    'M12 5.5c1-1.5 2.5-2 4-2 3 0 5 2.5 5 6 0 6-4 10.5-9.5 10.5-2 0-3.5-1-5-1V21',
  ),
  'person-bubble-square-1': outline(tabler.messageUser),
  'single-man-actions': outline(tabler.userCog, shortHair),
  'single-neutral': outline(tabler.user),
  'single-neutral-1': outline(...neutral),
  'single-neutral-actions': outline(tabler.userCog),
  'single-neutral-circle': outline(tabler.userCircle),
  'single-neutral-heart': outline(tabler.userHeart),
  'single-neutral-profile-picture': outline(tabler.userScan),
  'single-woman-actions': outline(tabler.userCog, longHair),
  'skull-1': outline(tabler.skull),
  'social-profile-avatar': outline(tabler.idBadge2),
  'social-profile-bubble': outline(
    'M8.5 6H6a3 3 0 0 0-3 3v9a3 3 0 0 0 3 3h9a3 3 0 0 0 3-3v-4.5',
    speechBubble(12, 2.75, 9.25, 6),
    placed(10, 14.5, 0.5, ...neutral),
  ),
  'social-profile-click': outline(
    'M11.5 18H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3h9a3 3 0 0 1 3 3v5.5',
    'M15 15l6.5 2.4-2.75 1.35L17.4 21.5z',
    placed(10, 9.5, 0.5, ...neutral),
  ),
  'social-profile-smartphone-add': outline(
    cutPhone,
    placed(12, 11.75, 0.5, ...neutral),
    'M18.5 15.5v6M15.5 18.5h6',
  ),
  'thumbs-down': fillableOutline(turned(hand, cuff)),
  'thumbs-up': fillableOutline(hand, cuff),
  'touch-finger-1': outline(
    'M9 14.75V8a1.5 1.5 0 0 1 3 0v4.75l5.2 1a2.5 2.5 0 0 1 2 2.85l-.5 2.75a2.25 2.25 0 0 1-2.2 1.9h-4.7a3 3 0 0 1-2.4-1.2l-3.2-4.2a1.45 1.45 0 0 1 2.1-2z',
    'M6.25 10.5a5 5 0 1 1 8.5 0',
  ),
  'user-bubble-circle': outline(tabler.messageCircleUser),
  'user-bubble-square': inBubble(neutral),
  'user-community': outline(
    { cx: 12, cy: 7, r: 3.25 },
    'M6.75 18c0-2.75 2.25-5 5.25-5s5.25 2.25 5.25 5c0 .85-.65 1.5-1.5 1.5h-7.5c-.85 0-1.5-.65-1.5-1.5z',
    { cx: 4.75, cy: 9.5, r: 2 },
    { cx: 19.25, cy: 9.5, r: 2 },
    'M2.5 17.5a3.75 3.75 0 0 1 2.25-3.5M21.5 17.5a3.75 3.75 0 0 0-2.25-3.5',
  ),
  'user-profile': outline(
    { cx: 12, cy: 7, r: 4 },
    'M4.75 18.75c0-3 3-5.25 7.25-5.25s7.25 2.25 7.25 5.25c0 1.1-.9 2-2 2H6.75c-1.1 0-2-.9-2-2z',
  ),
  'user-question': outline(tabler.userQuestion),
  'vital-signs': outline(tabler.activityHeartbeat),
  'weight-scale': outline(
    { x: 3, y: 3, width: 18, height: 18, rx: 4 },
    'M8 8.75a4 3.25 0 0 1 8 0z',
    leftSole,
    rightSole,
  ),
  'weight-scale-minimal': outline(tabler.scaleOutline),
  'woman-bubble-square': inBubble(woman),
}
