/*
 * Draws the smiley icons and collects them in one object keyed by icon name. An entry either hands
 * a ready-made Tabler outline straight to outline, or builds a head from the shared eye and mouth
 * pieces plus path strings of its own. The pieces share one coordinate space centred on x 12, so
 * any eyes fit with any mouth. The whole object is built once, when the module loads.
 */
import { type Shape } from '@zelto/icons/icon'
import { dot } from '@zelto/icons/paints'
import { outline, placed } from '../drawing'
import { circle } from '../frames'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

/**
 * Two strokes only .01 long: what shows is the line cap, so strokeWidth 2 sets the size of the
 * eye. With butt caps they would all but vanish. The eyes sit at x 9 and 15, three units either
 * side of 12.
 */
const dots = { d: 'M9 10h.01M15 10h.01', strokeWidth: 2 }
/**
 * Each arch is 3 wide and centred on 9 or 15, like the dots. A quadratic curve reaches half its
 * control offset, so 2 up gives a peak at 9.5.
 */
const smilingEyes = 'M7.5 10.5q1.5-2 3 0M13.5 10.5q1.5-2 3 0'
/**
 * The same spans as the smiling eyes, but bending down, to about 10.6.
 */
const closedEyes = 'M7.5 9.75q1.5 1.75 3 0M13.5 9.75q1.5 1.75 3 0'
/**
 * Sweep flag 0 takes the arc from left to right through the bottom, down to about y 16.3.
 */
const smile = 'M8.5 14.5a4.25 4.25 0 0 0 7 0'
/**
 * Rises to the right: it starts at 15.75 and ends at 13.75.
 */
const smirk = 'M9.5 15.75q4 .75 6-2'
/**
 * Sweep flag 1 bends it upwards. Starting 2 lower than the smile keeps it in nearly the same band,
 * about 14.7 to 16.5.
 */
const frown = 'M8.5 16.5a4.25 4.25 0 0 1 7 0'
/**
 * Three peaks at x 9.15, 12 and 14.85. Relative and absolute commands are mixed, so moving the
 * start alone would bend the line.
 */
const wavy = 'M7.75 16l1.4-1.25 1.45 1.25L12 14.75 13.4 16l1.45-1.25L16.25 16'
/**
 * The radius 4.5 is half the 9 wide top edge, which makes an exact half circle down to 17.75.
 * Change both together.
 */
const grin = 'M7.5 13.25h9a4.5 4.5 0 0 1-9 0z'

/** An eye like a star. */
const shine = (x: number) => `M${x} 6.75q.5 2.5 3 3-2.5.5-3 3-.5-2.5-3-3 2.5-.5 3-3z`

/**
 * Returns a finished icon, whereas smallHead returns only a part that callers still wrap in
 * outline.
 */
const face = (...features: Shape[]) => outline(circle, ...features)
/** A head with room for something above it. */
const smallHead = (...features: Shape[]) => placed(12, 14.25, 0.75, circle, ...features)

/**
 * Where something sits beside the head, the circle is replaced by an open arc of radius 9 with the
 * gap on that side: 'smiley-drop' runs from 13.5 3.1 the long way round to 20.9 10.5, leaving the
 * top right free for its drop. The upside-down smile mirrors y about 12, so 14.5 becomes 9.5 and
 * the eyes move from 10 to 14.
 */
export const faces = {
  'smiley-angel': outline(smallHead(dots, smile), { cx: 12, cy: 4, rx: 4.5, ry: 1.5 }),
  'smiley-angry': outline(tabler.moodAngry),
  'smiley-bad': outline(tabler.moodSad2),
  'smiley-blessed': outline(
    smallHead(closedEyes, smile),
    'M12 2.5v2M6.25 3.75l1 1.75M17.75 3.75l-1 1.75M2.75 7.75l1.75 1M21.25 7.75l-1.75 1',
  ),
  'smiley-blush': face(
    smilingEyes,
    'M10 15.75q2 1.5 4 0',
    'M6.5 14l.75-1.5M8.5 14l.75-1.5M14.75 14l.75-1.5M16.75 14l.75-1.5',
  ),
  'smiley-blushing': face(dots, 'M10.75 14.75q1.25 1 2.5 0', {
    d: 'M7.5 13.5h.01M16.5 13.5h.01',
    strokeWidth: 3,
  }),
  'smiley-bright': outline(tabler.moodSmileBeam),
  'smiley-cheeky': outline(tabler.moodTongueWink),
  'smiley-cheerful': outline(tabler.moodHappy),
  'smiley-concerned': outline(tabler.moodNervous),
  'smiley-disapointed': outline(tabler.moodAnnoyed),
  'smiley-disapointed-mad': outline(tabler.moodWrrr),
  'smiley-drool': face(
    smilingEyes,
    'M8 13.5h8',
    'M14.25 15.25c.9 1.2 1.25 1.8 1.25 2.4a1.25 1.25 0 0 1-2.5 0c0-.6.35-1.2 1.25-2.4z',
  ),
  'smiley-drop': outline(
    'M13.5 3.1A9 9 0 1 0 20.9 10.5',
    dots,
    smile,
    'M18.5 2.5c1.5 1.9 2.25 3 2.25 4a2.25 2.25 0 0 1-4.5 0c0-1 .75-2.1 2.25-4z',
  ),
  'smiley-explosion': outline(
    'M6.25 7.75a8 8 0 1 0 11.5 0l-2.5 1.5-1.5-2L12 9l-1.75-1.75-1.5 2z',
    dot(9.25, 13),
    dot(14.75, 13),
    { cx: 12, cy: 17, r: 1.25 },
    'M12 5V2.5M8 5 6.5 2.75M16 5l1.5-2.25',
  ),
  'smiley-glasses': outline(tabler.moodNerd),
  'smiley-grumpy': outline(tabler.moodAnnoyed2),
  'smiley-happy': face(dots, 'M7 13a5.25 5.25 0 0 0 10 0'),
  'smiley-head-patch': face(
    dot(9, 12.5),
    dot(15, 12.5),
    'M9.5 17.25a4 4 0 0 1 5 0',
    { x: 8, y: 5.75, width: 8, height: 3.5, rx: 1.75, transform: 'rotate(-15 12 7.5)' },
    dot(12, 7.5),
  ),
  'smiley-head-sick': outline(
    'M20.9 10.9A9 9 0 1 0 13.5 20.9',
    dots,
    'M9 16q1.5-1.5 3.5-1.25',
    placed(18.25, 17, 0.5, lucide.thermometer),
  ),
  'smiley-hypnotized': outline(tabler.moodSadDizzy),
  'smiley-in-love': outline(tabler.moodHeart),
  'smiley-in-trouble': outline(tabler.moodConfused),
  'smiley-indifferent': outline(tabler.moodNeutral),
  'smiley-kiss': face(smilingEyes, 'M11 13q2.75.25 1 1.75 1.75 1.5-1 1.75'),
  'smiley-kiss-heart': outline(
    'M20.9 12.9A9 9 0 1 0 13 21',
    dot(9, 10),
    'M13.5 10.25q1.5-1.75 3 0',
    'M11 13.25q2 .25.75 1.5 1.25 1.25-.75 1.5',
    placed(18, 18.5, 0.4, tabler.heart),
  ),
  'smiley-liar': outline(
    'M18.75 6.1A9 9 0 1 0 18.75 17.9',
    dot(8, 9.5),
    dot(14, 9.5),
    'M11.5 11.25h9.25a1.25 1.25 0 0 1 0 2.5H11.5',
    'M8 16.5h4.5',
  ),
  'smiley-lol': outline(tabler.moodXd),
  'smiley-look-one-eye': face({ cx: 15, cy: 10, r: 2.5 }, 'M7.25 10h3', 'M9.5 16h5'),
  'smiley-mad': face(dots, 'M7.25 7.75l3 1.25M16.75 7.75l-3 1.25', frown),
  'smiley-nauseous': outline(tabler.moodSick),
  'smiley-nose-blow': outline(
    'M6.5 19.1A9 9 0 1 1 17.5 19.1',
    closedEyes,
    'M8.25 12.75q3.75-1.25 7.5 0L17.5 21q-2.75-1.25-5.5 0t-5.5 0z',
    'M12 12.5V15',
  ),
  'smiley-one-eye-smile': outline(tabler.moodWink),
  'smiley-oops': face(
    dots,
    { x: 7.25, y: 13.25, width: 9.5, height: 4, rx: 1.5 },
    'M10.4 13.25v4M13.6 13.25v4',
  ),
  'smiley-petrified': outline(tabler.moodSilence),
  'smiley-rage': outline(
    smallHead('M6.5 8.5l4 2M17.5 8.5l-4 2', frown),
    'M5 7.5q-1.5-1 0-2.25T5 3M19 7.5q1.5-1 0-2.25T19 3',
  ),
  'smiley-rich': outline(tabler.moodDollar),
  'smiley-sad': outline(tabler.moodSad),
  'smiley-sad-crying': outline(tabler.moodCry),
  'smiley-scared': face({ cx: 8.75, cy: 10, r: 1.75 }, { cx: 15.25, cy: 10, r: 1.75 }, wavy),
  'smiley-shine': outline(tabler.moodSpark),
  'smiley-shine-big-eyes': face(shine(8.25), shine(15.75), 'M9 15.75a3.75 3.75 0 0 0 6 0'),
  'smiley-shock': face(
    { cx: 8.75, cy: 9.25, r: 1.5 },
    { cx: 15.25, cy: 9.25, r: 1.5 },
    { cx: 12, cy: 16, rx: 1.75, ry: 2.5 },
  ),
  'smiley-shook': outline(
    placed(12, 12, 0.72, circle, dots, { cx: 12, cy: 15.5, r: 1.5 }),
    'M3.25 8.5q-1.5 3.5 0 7M20.75 8.5q1.5 3.5 0 7',
  ),
  'smiley-sick-contageous': face(
    dot(9, 9),
    dot(15, 9),
    'M7.5 13l4.5-1 4.5 1v3.5L12 18.5l-4.5-2z',
    'M3.5 11.25 7.5 13M20.5 11.25 16.5 13',
  ),
  'smiley-sleepy': outline(
    'M13.5 3.1A9 9 0 1 0 20.9 10.5',
    closedEyes,
    { cx: 12, cy: 15.75, r: 1.25 },
    'M17 2.75h4l-4 4.5h4',
  ),
  'smiley-smile': outline(tabler.moodSmile),
  'smiley-smile-upside-down': outline(circle, 'M8.5 9.5a4.25 4.25 0 0 1 7 0', dot(9, 14), dot(15, 14)),
  'smiley-smirk': face(dots, 'M13.25 7.25q1.75-1 3.5 0', smirk),
  'smiley-smirk-glasses': face(
    'M3.75 8.5h16.5M5.75 8.5v1.25a2.5 2.5 0 0 0 5 0V8.5M13.25 8.5v1.25a2.5 2.5 0 0 0 5 0V8.5',
    smirk,
  ),
  'smiley-spoilt': outline(
    smallHead(dots, 'M10 16.5q2-1.25 4 0'),
    'M7.75 7.25 7 2.75l3 2 2-2.25 2 2.25 3-2-.75 4.5',
  ),
  'smiley-surprised': outline(tabler.moodSurprised),
  'smiley-thrilled': outline(tabler.moodCrazyHappy),
  'smiley-throw-up': outline(
    'M7.25 19.65A9 9 0 1 1 16.75 19.65',
    'M7.5 7.5l2 1.5-2 1.5M16.5 7.5l-2 1.5 2 1.5',
    'M8 13.5h8M9.25 13.5v4.25q0 2.5-2 3.75M14.75 13.5v4.25q0 2.5 2 3.75M12 16v5.5',
  ),
  'smiley-tongue': outline(tabler.moodTongue),
  'smiley-trouble': face(dots, 'M6.75 8l2.75-1.25M17.25 8 14.5 6.75', wavy),
  'smiley-unhappy': face(dots, 'M8 16.75a5.5 5.5 0 0 1 8 0'),
  'smiley-very-happy': face(smilingEyes, grin),
  'smiley-wink': outline(tabler.moodWink2),
  'smiley-yawn': face('M7.25 9.25h3M13.75 9.25h3', { cx: 12, cy: 15.25, rx: 3, ry: 3.25 }),
}
