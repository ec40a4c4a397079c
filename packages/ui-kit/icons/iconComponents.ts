import { ring, wordmark } from '@zelto/icons/motifs/logo'
import { dot } from '@zelto/icons/paints'
import { brandMark, fillableOutline, outline } from './drawings'
import { provideIcons } from './getIconComponent'

const circle = { cx: 12, cy: 12, r: 9 }
const square = { x: 3.5, y: 3.5, width: 17, height: 17, rx: 4 }
const openBook = 'M12 7.5C10 6 7 5.25 3 5.25v12.5c4 0 7 .75 9 2.25 2-1.5 5-2.25 9-2.25'

// Thumbs up: the fist alone, and the hand with its cuff.
const fist =
  'M4.75 11.5l4.1-7.6a1.5 1.5 0 0 1 1.3-.8 2.6 2.6 0 0 1 2.5 3.2l-.8 3.2h5.3a2.75 2.75 0 0 1 2.7 3.3l-1.1 5.25a2.75 2.75 0 0 1-2.7 2.2h-9a2.3 2.3 0 0 1-2.3-2.3z'
const hand =
  'M8.5 11.25l3.1-7.1a1.4 1.4 0 0 1 1.3-.85A2.35 2.35 0 0 1 15.2 6l-.7 3.5h4.3a2.5 2.5 0 0 1 2.45 3l-1.2 5.75a2.5 2.5 0 0 1-2.45 2H8.5z'
const cuff = 'M2.75 11.25H5.5v9H2.75z'
const turned = (...shapes: string[]) => ({ transform: 'rotate(180 12 12)', shapes })

/** The kit's drawings by their names. Whoever draws one needs this module loaded: `Icon` doesn't load it itself. */
export const ICON_COMPONENTS = {
  'add-circle': outline(circle, 'M12 8v8M8 12h8'),
  'alert-diamond': outline(
    'M10.6 2.9a2 2 0 0 1 2.8 0l7.7 7.7a2 2 0 0 1 0 2.8l-7.7 7.7a2 2 0 0 1-2.8 0l-7.7-7.7a2 2 0 0 1 0-2.8z',
    'M12 7.5v5',
    dot(12, 16),
  ),
  'arrow-down': outline('M12 4v16M5.5 13.5 12 20l6.5-6.5'),
  'arrow-right': outline('M4 12h16M13.5 5.5 20 12l-6.5 6.5'),
  'arrow-up': outline('M12 20V4M5.5 10.5 12 4l6.5 6.5'),
  'book-flip-page': outline(openBook, 'M12 7.5 17.5 3v12.5L12 20zM21 17.75V5.25q-1.8 0-3.5.2'),
  'book-open-bookmark': outline(
    openBook,
    'M12 7.5V20M12 7.5c2-1.5 5-2.25 9-2.25v12.5M14.75 6.2v7.3l2-1.75 2 1.75V5.4',
  ),
  checked: outline(square, 'M7.75 12.25l3 3 5.5-6.25'),
  'chevron-down': outline('M6 9l6 6 6-6'),
  'chevron-left': outline('M15 6l-6 6 6 6'),
  'chevron-right': outline('M9 6l6 6-6 6'),
  'chevron-up': outline('M6 15l6-6 6 6'),
  'delete-1': outline('M7 7l10 10M17 7L7 17'),
  dislike: fillableOutline(turned(fist)),
  image: outline(
    { x: 3, y: 4, width: 18, height: 16, rx: 3 },
    { cx: 8.5, cy: 9, r: 1.5 },
    'M3.5 18l4-4a2 2 0 0 1 2.8 0L16 19.75M13.5 17l1.7-1.7a2 2 0 0 1 2.8 0l2.6 2.6',
  ),
  'information-circle': outline(circle, 'M12 11.25v5', dot(12, 7.75)),
  'keyboard-dismiss': outline(
    { x: 2.75, y: 3.5, width: 18.5, height: 11.5, rx: 2.5 },
    'M8.5 11.75h7M9 19l3 2.5 3-2.5',
    ...[6.5, 10.15, 13.85, 17.5].map(x => dot(x, 7.5)),
  ),
  like: fillableOutline(fist),
  'lock-1': outline(
    { x: 4.75, y: 10.25, width: 14.5, height: 10.5, rx: 2.5 },
    'M8 10.25V7.5a4 4 0 0 1 8 0v2.75M12 14.25v2.5',
  ),
  'logomark-optical': brandMark(ring(12, 7.5), 24, 24),
  'minus-circle': outline(circle, 'M8 12h8'),
  monitor: outline({ x: 2.75, y: 4, width: 18.5, height: 12.5, rx: 2.5 }, 'M12 16.5V20M8 20h8'),
  'question-circle': outline(circle, 'M9.5 9.6a2.5 2.5 0 1 1 3.7 2.2c-.8.45-1.2.9-1.2 1.7', dot(12, 16.5)),
  remove: outline('M5 5l14 14M19 5L5 19'),
  'remove-circle': outline(circle, 'M9 9l6 6M15 9l-6 6'),
  search: outline({ cx: 10.5, cy: 10.5, r: 6.75 }, 'M15.5 15.5l5 5'),
  'shield-check': outline(
    'M12 2.75l7.5 2.75v5.75c0 4.75-3 8.25-7.5 10-4.5-1.75-7.5-5.25-7.5-10V5.5z',
    'M8.5 11.75l2.5 2.5 4.5-5',
  ),
  'small-plus': outline('M12 7v10M7 12h10'),
  'thumbs-down': fillableOutline(turned(hand, cuff)),
  'thumbs-up': fillableOutline(hand, cuff),
  'touch-finger-1': outline(
    'M9 14.75V8a1.5 1.5 0 0 1 3 0v4.75l5.2 1a2.5 2.5 0 0 1 2 2.85l-.5 2.75a2.25 2.25 0 0 1-2.2 1.9h-4.7a3 3 0 0 1-2.4-1.2l-3.2-4.2a1.45 1.45 0 0 1 2.1-2z',
    'M6.25 10.5a5 5 0 1 1 8.5 0',
  ),
  unchecked: outline(square),
  'view-1': outline(
    'M2.5 12c1.9-4 5.3-6.75 9.5-6.75s7.6 2.75 9.5 6.75c-1.9 4-5.3 6.75-9.5 6.75S4.4 16 2.5 12z',
    { cx: 12, cy: 12, r: 3 },
  ),
  'view-off': outline(
    'M5.64 7.73C4.36 8.86 3.3 10.32 2.5 12c1.9 4 5.3 6.75 9.5 6.75 1.26 0 2.45-.25 3.55-.7',
    'M8.68 5.86C9.71 5.47 10.82 5.25 12 5.25c4.2 0 7.6 2.75 9.5 6.75-.76 1.6-1.76 3-2.96 4.1',
    'M9.88 9.88a3 3 0 0 0 4.24 4.24M3.5 3.5l17 17',
  ),
  wordmark: brandMark({ transform: 'translate(-2.25 -1.45) scale(.559)', shapes: [wordmark] }, 64, 24),
}

export type KitIconName = keyof typeof ICON_COMPONENTS

provideIcons(ICON_COMPONENTS)
