/*
 * Builds a table of line icons for money, charts, calendars, notes, awards and similar subjects,
 * by name. Many entries pass on a single outline of an icon set, the others combine such outlines
 * with paths and motifs. The constants and functions above the table hold parts of drawings, and
 * changing a shared one changes the icons that use it. Coordinates are those of a square of 24 by
 * 24 with y going down. The table is built while the module loads, so the constants have to stand
 * above it.
 */
import { type Shape } from '@zelto/icons/icon'
import { calendarPage } from '@zelto/icons/motifs/calendarPage'
import { clipboard } from '@zelto/icons/motifs/clipboard'
import { openSheet } from '@zelto/icons/motifs/openSheet'
import { person } from '@zelto/icons/motifs/person'
import { dot } from '@zelto/icons/paints'
import { outline, placed } from '../drawing'
import { shield, trophy } from '../frames'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

/**
 * One line from the top of the fold at 12, 7.5 round the left page to its foot at 12, 20, and on
 * along the lower edge of the right page to 21, 17.75. The fold and the rest of the right page are
 * left to the icons: `book-flip-page` adds a page that is being turned, the other two add
 * `rightPage`.
 */
const openBook = 'M12 7.5C10 6 7 5.25 3 5.25v12.5c4 0 7 .75 9 2.25 2-1.5 5-2.25 9-2.25'
/**
 * Completes `openBook`: up the fold from 12, 20 to 12, 7.5, along the upper edge and down to 21,
 * 17.75, where the other line ends. These points occur in both paths, so resize the book in both.
 */
const rightPage = 'M12 20V7.5c2-1.5 5-2.25 9-2.25v12.5'

/** A bar with its front, top and right side. It stands at y = 21. */
const block = (x: number, y: number) =>
  `M${x} ${y}h3.5V21H${x}zl2.5-2.5h3.5l-2.5 2.5M${x + 6} ${y - 2.5}V18.5l-2.5 2.5`
/**
 * x is the left end, and the tick reaches 1.25 above and below y, so a line drawn at the same y is
 * level with its middle. `tick(7.5, 11)` goes down to 8.75, 12.25 and up to 11, 9.75.
 */
const tick = (x: number, y: number) => `M${x} ${y}l1.25 1.25 2.25-2.5`
/** A checklist without its lower right corner, which leaves room for another drawing. */
const checklist = [
  openSheet({ x: 3, y: 3, width: 15, height: 18, radius: 2.5, corner: [8.5, 11.25] }),
  tick(6, 7.5),
  tick(6, 12),
  tick(6, 16.5),
  'M12.25 7.25h2.5',
]
/**
 * Takes the lower right corner, with its tip at 12.75, 21.25. What is beside it has to end
 * earlier: in `list-edit` the lines stop at x = 20, 14 and 10, from top to bottom.
 */
const pencil = 'M12.75 21.25l.9-3.3 5.1-5.1a1.7 1.7 0 0 1 2.4 2.4l-5.1 5.1z'
/**
 * x and y are the upper left corner of a box 7 wide and 14 high; the path starts 2 lower, where
 * the rounding begins. In `bookmarks-2` the two cover 3.5 to 10.5 and 13.5 to 20.5 across and 3 to
 * 21 down, so the pair is centred on 12, 12.
 */
const bookmark = (x: number, y: number) => `M${x} ${y + 2}a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v12l-3.5-3-3.5 3z`
/**
 * Here x and y are the middle, not a corner as in `bookmark`, and `scale` is the share of the full
 * 24. `dollar(13, 7.25, 0.33)` takes a box of 7.92, from 9.04 to 16.96 across, within a sheet that
 * goes from 7.5 to 18.5.
 */
const dollar = (x: number, y: number, scale: number) => placed(x, y, scale, tabler.currencyDollar)
/**
 * Placed by its middle too, so it can take over the centre of what surrounds it, such as 12, 9.25
 * in `rosette`. The boxes of the stars in `ranking-stars-ribbon` end at y = 9.71 and 12.24, above
 * the banner.
 */
const star = (x: number, y: number, scale: number) => placed(x, y, scale, tabler.star)
/** An open hand that holds something above y = 11. */
const palm = placed(12.5, 16, 0.8, lucide.handHelping)
/** Its middle is 12, 9.25. */
const rosette: Shape[] = [{ cx: 12, cy: 9.25, r: 6.5 }, 'M8 15l-1.25 6.25L12 18.5l5.25 2.75L16 15']
/**
 * The panel covers 3 to 21 across and 4 to 17 down, and the legs start at its lower edge. Centre
 * drawings on 12, 10.5, as the lines of `presentation-board` at y = 8.5 and 12.5 do.
 */
const board: Shape[] = [{ x: 3, y: 4, width: 18, height: 13, rx: 2.5 }, 'M7 17l-1.5 3.5M17 17l1.5 3.5']
/**
 * The front covers 6 to 18 across and 14 to 19 down. The tails leave its sides at y = 16, reach
 * down to 21 and return to its lower edge at x = 8 and 16, which makes them look folded behind it.
 * Nothing rises above y = 14, so that stars fit there.
 */
const banner = 'M6 14h12v5H6zM6 16H2.75l1.5 2.5-1.5 2.5H8v-2M18 16h3.25l-1.5 2.5 1.5 2.5H16v-2'
/**
 * x and y are the point from which the pan hangs. The cords go down by 6, and the bowl is a half
 * circle of radius 3, so it ends 9 below y. The pans of `legal-scale-unequal-1` hang at 6, 9 and
 * 18, 4.5, the ends of its beam: tilt the beam and they have to move with it.
 */
const pan = (x: number, y: number) => `M${x + 3} ${y + 6}l-3-6-3 6a3 3 0 0 0 6 0`

/**
 * The page behind the clock of `calendar-schedule`. It ends at x = 20 and y = 20.5, while the
 * clock covers 12.5 to 21.5 both ways and so lies over the lower right corner. `corner` has to
 * suit that circle when either is moved or resized.
 */
const scheduled = calendarPage({
  x: 3,
  y: 4.5,
  width: 17,
  height: 16,
  radius: 2.5,
  header: 4.5,
  ring: 1.75,
  corner: [9.5, 10.25],
})

/**
 * Some numbers depend on each other. In `analytics-bars-3d` a block is 3.5 wide plus 2.5 for its
 * side, so steps of 6 in x make the three touch, from 3 to 21. The numbers in the trophies get
 * smaller as they get longer: 0.7 for 5, 0.6 for 10 and 0.56 for 100. The nested list in
 * `performance-graph-calculator` gives four keys, at x = 15.75 and 18.75 and y = 16.75 and 19.
 */
export const business = {
  'accounting-bill-stack': outline(
    { x: 3, y: 3, width: 18, height: 9.5, rx: 2 },
    { cx: 12, cy: 7.75, r: 2 },
    dot(6.5, 7.75),
    dot(17.5, 7.75),
    'M3 14.75a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2M3 18.75a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2',
  ),
  'accounting-bills': outline(tabler.cash),
  'accounting-calculator': outline(tabler.calculator),
  'accounting-coins': outline(lucide.coins),
  'accounting-coins-bill': outline(tabler.cashCoin),
  'accounting-coins-stack': outline(tabler.coins),
  'accounting-document': outline(tabler.fileDollar),
  'accounting-invoice': outline(tabler.fileInvoice),
  'accounting-invoice-hand': outline(
    'M7.5 11V4.5a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2V9.5',
    dollar(13, 7.25, 0.33),
    palm,
  ),
  'accounting-invoice-mail': outline(tabler.mailDollar),
  'accounting-withdraw': outline(lucide.banknoteArrowDown),
  'advertising-megaphone': outline(lucide.megaphone),
  'analytics-bars': outline('M4 3v18M4 4.75h8.5v3.5H4M4 10.25h15v3.5H4M4 15.75h5.5v3.5H4'),
  'analytics-bars-3d': outline(block(3, 16), block(9, 11), block(15, 6)),
  'analytics-board-graph-line': outline(...board, 'M6.5 13l3.5-4 3 2.5L17.5 7'),
  'analytics-graph': outline(lucide.chartSpline),
  'analytics-graph-bar': outline(tabler.chartBar),
  'analytics-graph-bar-1': outline(lucide.chartColumnIncreasing),
  'analytics-graph-lines': outline(tabler.chartLine),
  'analytics-pie-1': outline(tabler.chartPie),
  'analytics-pie-2': outline(tabler.chartPie2),
  'archive-locker-1': outline(lucide.archive),
  'attach-file': outline(tabler.paperclip),
  'award-badge': outline(tabler.award),
  'award-badge-3': outline(tabler.rosette),
  'award-badge-star': outline(shield, star(12, 11.5, 0.4)),
  'award-badge-star-1': outline(lucide.badge, star(12, 12, 0.45)),
  'award-medal-1': outline(
    'M8.25 2.75h7.5v5.75L12 10.5l-3.75-2z',
    { cx: 12, cy: 15.75, r: 5.25 },
    { cx: 12, cy: 15.75, r: 2 },
  ),
  'award-ribbon-star-1': outline(tabler.medal2),
  'award-ribbon-star-3': outline(...rosette, star(12, 9.25, 0.33)),
  'bin-1': outline(tabler.trash),
  'bin-paper-1': outline(lucide.trash),
  binocular: outline(tabler.binoculars),
  'book-address-1': outline(tabler.addressBook),
  'book-bookmark': outline(lucide.bookBookmark),
  'book-flip-page': outline(openBook, 'M12 7.5 17.5 3v12.5L12 20zM21 17.75V5.25q-1.8 0-3.5.2'),
  'book-next-page': outline(openBook, rightPage, 'M15 12.25h3.5M16.75 10.25l2 2-2 2'),
  'book-open': outline(tabler.book),
  'book-open-bookmark': outline(openBook, rightPage, 'M14.75 6.2v7.3l2-1.75 2 1.75V5.4'),
  'book-open-text': outline(lucide.bookOpenText),
  bookmarks: outline(tabler.bookmark),
  'bookmarks-1': outline(tabler.bookmarks),
  'bookmarks-2': outline(bookmark(3.5, 3), bookmark(13.5, 7)),
  'bookmarks-document': outline(
    'M14.5 3h-8A2.5 2.5 0 0 0 4 5.5v13A2.5 2.5 0 0 0 6.5 21h11a2.5 2.5 0 0 0 2.5-2.5v-10zM14.5 3v3A2.5 2.5 0 0 0 17 8.5h3M7.25 3v7.5L9.25 9l2 1.5V3M8 14.25h8M8 17.5h5',
  ),
  'business-climb-top-1': outline(tabler.stairsUp),
  'business-deal-cash': outline(tabler.cashMove),
  'business-deal-cash-1': outline(lucide.handshake),
  'business-deal-cash-2': outline(
    { x: 5, y: 2.75, width: 14, height: 7.25, rx: 2 },
    { cx: 12, cy: 6.375, r: 1.6 },
    palm,
  ),
  calendar: outline({ x: 3.5, y: 5, width: 17, height: 15.5, rx: 2.5 }, 'M3.5 10h17M8 3v4M16 3v4'),
  'calendar-1': outline(tabler.calendarMonth),
  'calendar-2': outline(tabler.calendarWeek),
  'calendar-3': outline(tabler.calendarEvent),
  'calendar-add': outline(tabler.calendarPlus),
  'calendar-add-1': outline(lucide.calendarPlus),
  'calendar-check': outline(tabler.calendarCheck),
  'calendar-check-1': outline(lucide.calendarCheck),
  'calendar-date': outline(lucide.calendar1),
  'calendar-schedule': outline(
    scheduled.frame,
    scheduled.header,
    scheduled.rings,
    { cx: 17, cy: 17, r: 4.5 },
    'M17 14.75V17l1.5 1',
  ),
  'calendar-search': outline(tabler.calendarSearch),
  'calendar-search-1': outline(lucide.calendarSearch),
  'cash-payment-bag': outline(
    'M5 7.5h14L20.25 19a2 2 0 0 1-2 2H5.75a2 2 0 0 1-2-2zM8.5 10.5V6.25a3.5 3.5 0 0 1 7 0v4.25',
    dollar(12, 15.25, 0.36),
  ),
  'chart-increase': outline(tabler.trendingUp),
  'checklist-doc-edit': outline(...checklist, pencil),
  'compose-message': outline(tabler.edit),
  'content-notebook-pencil': outline(lucide.notebookPen),
  'content-paper-edit': outline(tabler.filePencil),
  'content-pen-2': outline(tabler.ballpen),
  'content-write': outline(tabler.writing),
  'copy-to-clipboard': outline(tabler.clipboardCopy),
  'credit-card-mastercard': outline(tabler.creditCard),
  'credit-card-visa': outline(lucide.creditCard),
  'edit-clipboard': outline(lucide.clipboardPen),
  'gaming-10': outline(tabler.number10Small),
  'gaming-100': outline(tabler.number100Small),
  'gaming-5': outline(tabler.number5Small),
  'gaming-ribbon-10': outline(...rosette, placed(11.5, 9.25, 0.6, tabler.number10Small)),
  'gaming-trophy-10': outline(...trophy, placed(11.4, 8, 0.6, tabler.number10Small)),
  'gaming-trophy-100': outline(...trophy, placed(12, 8, 0.56, tabler.number100Small)),
  'gaming-trophy-5': outline(...trophy, placed(12, 8, 0.7, tabler.number5Small)),
  'gaming-trophy-check': outline(...trophy, 'M9.25 8.25l2 2 3.5-4'),
  'history-alt': outline(tabler.history),
  'house-signal': outline(
    'M2.75 11.5 12 3.25l9.25 8.25M5.25 9.5v9a2 2 0 0 0 2 2h9.5a2 2 0 0 0 2-2v-9',
    placed(12, 13.75, 0.5, tabler.wifi),
  ),
  kickoff: outline(tabler.flag),
  'legal-hammer': outline(tabler.gavel),
  'legal-scale-1': outline(tabler.scale),
  'legal-scale-unequal-1': outline('M12 3.5v17M7.5 20.5h9M6 9l12-4.5', pan(6, 9), pan(18, 4.5)),
  'list-edit': outline(dot(4, 5.5), dot(4, 12), dot(4, 18.5), 'M8 5.5h12M8 12h6M8 18.5h2', pencil),
  'list-to-do': outline(tabler.listCheck),
  megaphone: outline(tabler.speakerphone),
  'money-bag-dollar': outline(tabler.moneybag, dollar(12, 14.5, 0.45)),
  'money-bags': outline(
    placed(9.3, 13.4, 0.85, tabler.moneybag),
    dollar(9.3, 15.8, 0.38),
    'M14.25 3h3.5a1 1 0 0 1 1 1 2.5 2.5 0 0 1-2.5 2.5h-.5A2.5 2.5 0 0 1 13.25 4a1 1 0 0 1 1-1zM16 6.5a5.6 5.6 0 0 1 5.6 5.6v.7a2.8 2.8 0 0 1-2.8 2.8h-.4',
  ),
  'notes-book': outline(tabler.notebook),
  'notes-book-text': outline(lucide.notebookText),
  'notes-calendar': outline(
    openSheet({ x: 3.5, y: 3, width: 14, height: 18, radius: 2.5, corner: [7.5, 11] }),
    'M7 7.5h7M7 11h4',
    { x: 12.5, y: 13.5, width: 9, height: 8, rx: 1.5 },
    'M12.5 16.5h9M15 12.5v1.5M19 12.5v1.5',
  ),
  'notes-checklist-flip': outline(
    { x: 4, y: 4.5, width: 16, height: 16.5, rx: 2.5 },
    'M8 2.75v3.5M12 2.75v3.5M16 2.75v3.5',
    tick(7.5, 11),
    'M14 11h2.5',
    tick(7.5, 16.25),
    'M14 16.25h2.5',
  ),
  'notes-diary': outline(
    openSheet({ x: 4, y: 3, width: 14, height: 18, radius: 2.5, corner: [7.5, 11.5] }),
    'M7.75 3v18',
    { x: 13, y: 15.5, width: 8, height: 6, rx: 1.5 },
    'M15 15.5V14a2 2 0 0 1 4 0v1.5',
  ),
  'notes-paper': outline(tabler.file),
  'notes-paper-text': outline(tabler.fileText),
  'notes-tasks': outline(tabler.checklist),
  'notes-text-flip': outline(lucide.notepadText),
  'office-chair': outline(
    { x: 7, y: 2.75, width: 10, height: 8, rx: 2.5 },
    'M4 8.5v3a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-3M12 10.75V20M6.5 20a2.5 2.5 0 0 1 2.5-2.5h6a2.5 2.5 0 0 1 2.5 2.5',
    dot(6.5, 21),
    dot(12, 21),
    dot(17.5, 21),
  ),
  'office-desk': outline(tabler.desk),
  'office-desk-2': outline(
    { x: 5, y: 3, width: 10, height: 7, rx: 1.5 },
    'M10 10v3.5M2.5 13.5h19M4.5 13.5v7M19.5 13.5v7M13 13.5v4.5h6.5',
  ),
  'performance-decrease': outline(tabler.trendingDown),
  'performance-graph-calculator': outline(
    'M3 3.5V18a2.5 2.5 0 0 0 2.5 2.5h5M6.5 12 10 7.5 12.5 9 18 3.5',
    { x: 13, y: 11.75, width: 8.5, height: 9.75, rx: 2 },
    'M15.75 14.5h3',
    ...[15.75, 18.75].flatMap(x => [dot(x, 16.75), dot(x, 19)]),
  ),
  'performance-increase': outline(
    'M4 20.5v-3M9.25 20.5V15M14.5 20.5v-7M19.75 20.5V11M3.5 11.5l5.5-5 3 2.5 6.5-5.5M14.5 3.5h4v4',
  ),
  'performance-money-decrease': outline('M3 8.5l6 6 3.5-3.5 8 8M15 20h5.5v-5.5', dollar(16.5, 6.5, 0.45)),
  'performance-money-increase': outline('M3 20l6-6 3.5 3.5 8-8M15 9h5.5v5.5', dollar(7, 6.5, 0.45)),
  'performance-presentation-graph': outline(tabler.presentation),
  'performance-user-graph': outline(
    person(6.25, 12.75, 2.5),
    'M14 20.5v-4M17.5 20.5V14M21 20.5v-9M10.5 9l3-3 2.5 2L20.5 3.5M17 3.5h3.5V7',
  ),
  pin: outline(tabler.mapPin),
  'presentation-analytics': outline(tabler.presentationAnalytics),
  'presentation-board': outline(...board, 'M7 8.5h10M7 12.5h6'),
  'presentation-board-graph': outline(lucide.presentation, placed(12, 9.5, 0.45, tabler.chartPie)),
  'presentation-projector-screen-bars': outline(
    { x: 3, y: 3, width: 18, height: 3.5, rx: 1.5 },
    'M5 6.5v11h14v-11M9 14v-2M12 14v-4M15 14v-3M12 17.5v3.5',
  ),
  'presentation-screen': outline(lucide.presentation),
  'presentation-speaker': outline(tabler.chalkboardTeacher),
  'ranking-star-top': outline(star(12, 5.5, 0.33), 'M9 20.5V11.5h6v9M9 14.5H3v6h18V16.5h-6'),
  'ranking-stars-ribbon': outline(star(12, 5.75, 0.33), star(5, 9, 0.27), star(19, 9, 0.27), banner),
  'ranking-winner': outline(tabler.trophy),
  'ranking-winner-medal': outline(lucide.medal),
  'ranking-winner-ribbon': outline(tabler.rosetteNumber1),
  'rating-star': outline(tabler.star),
  'rating-star-circle': outline(lucide.circleStar),
  'rating-star-ribbon': outline(star(12, 6.5, 0.45), banner),
  'rating-star-square': outline(lucide.squareStar),
  'rating-star-three': outline(tabler.stars),
  receipt: outline(tabler.receipt),
  'saving-bank': outline(tabler.buildingBank),
  'saving-bank-international': outline(
    'M3 8.5l8.5-5 8.5 5zM5.75 11.5v6M10 11.5v3M3 20.5h7',
    placed(17, 17, 0.45, lucide.globe),
  ),
  'saving-piggy-bank': outline(tabler.pigMoney),
  'saving-piggy-coins-alternate': outline(
    placed(12.75, 14.75, 0.75, tabler.pig),
    { cx: 5, cy: 6, r: 2 },
    { cx: 10.75, cy: 4.5, r: 2 },
  ),
  'saving-piggy-dollars': outline(lucide.piggyBank, dollar(11, 11.25, 0.36)),
  'saving-safe-open': outline(
    'M8.5 3.5h10A2.5 2.5 0 0 1 21 6v10.5a2.5 2.5 0 0 1-2.5 2.5h-10zL3 5.5V21l5.5-2M5.75 11.5v3M18 19v2M11.5 19v2',
    dollar(14.75, 11.25, 0.45),
  ),
  'startup-launch-1': outline(tabler.rocket),
  'tags-1': outline(tabler.tag),
  'tags-double-1': outline(tabler.tags),
  'target-center': outline(tabler.target),
  'task-finger-show': outline(...checklist, placed(16.5, 16.25, 0.5, lucide.pointer)),
  'task-list-check': outline(tabler.clipboardCheck),
  'task-list-check-2': outline(lucide.clipboardCheck),
  'task-list-multiple': outline(lucide.clipboardList),
  'task-list-pen': outline(
    ...clipboard({
      x: 3,
      y: 4.5,
      width: 12,
      height: 16.5,
      radius: 2.5,
      clip: { width: 5, height: 3.5, rx: 1 },
    }),
    'M6.5 10.5h5M6.5 14h5',
    'M18 5.5a1.75 1.75 0 0 1 3.5 0v11l-1.75 3.5L18 16.5zM18 8.5h3.5',
  ),
  'task-list-plain': outline(tabler.clipboardText),
  'task-list-plain-1': outline(tabler.clipboardList),
  'trends-hot-flame': outline(tabler.flame),
  wrench: outline(lucide.wrench),
}
