/*
 * Builds a table of line icons for computers, phones, networks and servers, by name. Many of them
 * are a frame with a mark in it: the marks are drawn round 12, 12, and `markOn` ties a frame to
 * the point where that middle goes, so one mark can serve several frames. Where something lies
 * over the edge of a device, a frame with a gap takes the place of the whole one. Other entries
 * pass on an outline of an icon set or draw their own shapes.
 */
import { type Shape } from '@zelto/icons/icon'
import { openSheet } from '@zelto/icons/motifs/openSheet'
import { person } from '@zelto/icons/motifs/person'
import { questionMark } from '@zelto/icons/motifs/questionMark'
import { speechBubble } from '@zelto/icons/motifs/speechBubble'
import { dot } from '@zelto/icons/paints'
import { outline, placed } from '../drawing'
import { browser, laptop, monitor, smartphone, square, tablet } from '../frames'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'
import { type Outline } from '../outlineShapes'

// Marks round 12, 12.
const letterA = 'M10 15l2-6 2 6M10.6 13.25h2.8'
/**
 * The bowls are 2.8 and 3.2 high and meet at y = 11.8, so together they fill the stem of 6.
 */
const letterB = 'M10.5 9v6h1.75a1.6 1.6 0 0 0 0-3.2H10.5M10.5 9H12a1.4 1.4 0 0 1 0 2.8'
/**
 * As high as `letterA`, from 9 to 15, so the two stand level side by side in `ads-window`.
 */
const letterD = 'M10.25 9v6H11a3 3 0 0 0 0-6z'
/**
 * Covers 5.5 to 18.5 across and 8 to 16 down, evenly about 12, 12.
 */
const code = 'M8.5 9l-3 3 3 3M15.5 9l3 3-3 3M13.25 8l-2.5 8'
/**
 * The brackets of `code` at half the size and without the stroke between them, so they fit into a
 * speech bubble at a scale of 1.
 */
const brackets = 'M10.5 10.5L9 12l1.5 1.5M13.5 10.5L15 12l-1.5 1.5'
/**
 * The axes run from 6.75 to 17.25 across and 7.75 to 16.25 down, which puts their middle at 12,
 * 12.
 */
const graph = 'M6.75 7.75v6.5a2 2 0 0 0 2 2h8.5M10 13l2.25-2.5 2 1.75 3-4'
const risingArrow = 'M7.25 15.25l3-3.5 2.5 2 4-5M13.25 8.5H17v3.75'
/**
 * `data-transfer-square-vertical` turns this by a quarter to the left round 12, 12: the upper
 * arrow then points up on the left side, the lower one down on the right.
 */
const arrowsRightAndLeft = 'M7.5 9.5h9M14 7l2.5 2.5L14 12M16.5 14.5h-9M10 12l-2.5 2.5L10 17'
/**
 * A list, as the eyes are shapes of their own, so it has to be spread where it is used.
 */
const smile = ['M9.25 13.25a3.5 3.5 0 0 0 5.5 0', dot(9.75, 10), dot(14.25, 10)]
/**
 * A mark for screens, about 8 to 16 down. The entry `wifi` draws the outline of the icon set
 * instead.
 */
const wifi = ['M6.5 10.25a8 8 0 0 1 11 0M9.25 13.25a4 4 0 0 1 5.5 0', dot(12, 16)]

/**
 * The marks of one call are placed as a group, so they keep their positions to each other when
 * scaled. `onMonitor(0.5, tabler.camera)` shrinks the camera to a box of 12 whose upper left
 * corner is at 6, 3.75.
 */
const markOn =
  (frame: Shape[], x: number, y: number) =>
  (scale: number, ...mark: (Shape | Outline)[]) =>
    outline(...frame, placed(x, y, scale, ...mark))
/**
 * Lower than the middle of the icon, since the page begins below the bar, at y = 8.25. At full
 * size `code` moves down by 2.25 and covers 10.25 to 18.25.
 */
const onBrowser = markOn(browser, 12, 14.25)
/**
 * The middle of the screen, which in `laptopBehind` goes from 3.5 to 16.5. The triangle of
 * `laptop-video` moves up by 2 and covers 6.25 to 13.75.
 */
const onLaptop = markOn(laptop, 12, 10)
/**
 * At full size `code` moves up by 2.25 and covers 5.75 to 13.75.
 */
const onMonitor = markOn(monitor, 12, 9.75)
/**
 * The entries give scales below 1 here: at 0.75 `risingArrow` shrinks from 9.75 to about 7.3
 * across.
 */
const onSmartphone = markOn(smartphone, 12, 10)
const onTablet = markOn(tablet, 12, 10.25)

// Frames that leave out a corner, for what lies over it.
const laptopBehind =
  'M9 3.5H6A2.5 2.5 0 0 0 3.5 6v8A2.5 2.5 0 0 0 6 16.5h12a2.5 2.5 0 0 0 2.5-2.5v-.5M2.5 20h19'
/**
 * Relies on the outer edge being the first shape of `browser`: a sheet with an open corner
 * replaces it, and the rest is kept. In another order the closed edge would stay and a different
 * shape would be lost.
 */
const browserBehind = (across: number, up: number) => [
  openSheet({ x: 3, y: 3.5, width: 18, height: 17, radius: 2.5, corner: [across, up] }),
  ...browser.slice(1),
]

/**
 * Fits both housings, because the circle and the square are centred on 12, 10 and end at y = 17,
 * where the stand begins.
 */
const lensAndStand = [{ cx: 12, cy: 10, r: 2.75 }, 'M12 17v3.5M8 20.5h8']

/** A device in a hand, with the thumb at its left edge, which is at x. */
const held = (x: number, ...screen: Shape[]) =>
  outline(
    { x, y: 2.5, width: 24 - 2 * x, height: 14, rx: 2 },
    `M${x} 13.5V9a1.4 1.4 0 0 0-2.8 0v5.5c0 2 .8 3.5 2.3 4.5v2.5`,
    `M${24 - x} 6h.9a1.2 1.2 0 0 1 0 2.6 1.2 1.2 0 0 1 0 2.6 1.2 1.2 0 0 1 0 2.6v.7c0 2-.8 3.5-2.3 4.5v2.5`,
    ...screen,
  )

/**
 * In `ab-testing-browsers` the letters stand at x = 7.5 and 16.5, the middles of the halves on
 * either side of the line at 12. `square-app` uses 7.75 and 13 for both x and y, which gives four
 * tiles of 3.25 with gaps of 2, centred on 12, 12. `held` gets only the left edge and mirrors it,
 * so 7.25 gives a device 24 - 14.5 = 9.5 wide.
 */
export const devices = {
  'ab-testing-browsers': outline(
    ...browser,
    'M12 8.25V20.5',
    placed(7.5, 14.35, 1, letterA),
    placed(16.5, 14.35, 1, letterB),
  ),
  'ab-testing-smartphones': outline(
    { x: 2.5, y: 4, width: 8.5, height: 16, rx: 2 },
    { x: 13, y: 4, width: 8.5, height: 16, rx: 2 },
    placed(6.75, 10.5, 1, letterA),
    placed(17.25, 10.5, 1, letterB),
    'M6.25 17h1M16.75 17h1',
  ),
  'ads-window': outline(...browser, placed(8.75, 14.35, 1, letterA), placed(15.25, 14.35, 1, letterD)),
  'alert-message-laptop': outline(
    laptopBehind,
    speechBubble(11.5, 2.5, 10, 8),
    'M16.5 4.75v1.5',
    dot(16.5, 8.5),
  ),
  'app-window-code': onBrowser(1, code),
  'app-window-graph-1': onBrowser(1, graph),
  'app-window-layout': outline(...browser, 'M9 8.25V20.5'),
  'app-window-layout-1': outline(...browser, 'M9 8.25V20.5M9 14.25h12'),
  'app-window-mail': onBrowser(0.5, tabler.mail),
  'app-window-pie-chart': onBrowser(
    1,
    'M11.25 8.75a3.75 3.75 0 1 0 3.75 3.75h-3.75zM13.25 7.5a3 3 0 0 1 3 3h-3z',
  ),
  bluetooth: outline(tabler.bluetooth),
  'bluetooth-on': outline(tabler.bluetoothConnected),
  'bluetooth-transfer-1': outline(lucide.bluetoothSearching),
  'browser-user-help-message': outline(
    ...browserBehind(11, 12),
    person(7.5, 12.9, 1.6),
    speechBubble(12, 11, 9.5, 8),
    placed(16.75, 15.25, 0.55, ...questionMark),
  ),
  'calculator-app': outline(lucide.calculator),
  charger: outline(lucide.plugZap),
  cloud: outline(tabler.cloud),
  'cloud-loading': outline(tabler.cloud, dot(8.5, 13), dot(12, 13), dot(15.5, 13)),
  'cloud-warning': outline(tabler.cloudExclamation),
  'computer-bug-1': outline(tabler.bug),
  connector: outline(lucide.plug),
  'connector-1': outline(tabler.plugConnected),
  'content-browser-edit': outline(
    ...browserBehind(10.5, 11),
    'M6.5 12h7M6.5 15.5H10',
    placed(17, 16, 0.55, tabler.pencil),
  ),
  'conversation-browser': onBrowser(
    1,
    speechBubble(6.25, 7.75, 11.5, 6.5),
    dot(9.25, 11),
    dot(12, 11),
    dot(14.75, 11),
  ),
  cursor: outline(lucide.mousePointer2),
  'cursor-1': outline(tabler.pointer),
  'data-transfer': outline(tabler.arrowsTransferUpDown),
  'data-transfer-square-horizontal': outline(square, arrowsRightAndLeft),
  'data-transfer-square-vertical': outline(square, { d: arrowsRightAndLeft, transform: 'rotate(-90 12 12)' }),
  database: outline(tabler.database),
  'database-2': outline(lucide.database, dot(6.5, 10.25), dot(6.5, 17.25)),
  'database-connect': outline(tabler.databaseShare),
  'database-hierarchy': outline(
    { cx: 12, cy: 4.75, rx: 5, ry: 2 },
    'M7 4.75v6.5c0 1.1 2.2 2 5 2s5-.9 5-2v-6.5M7 8c0 1.1 2.2 2 5 2s5-.9 5-2',
    'M12 13.25v2.5M5.5 18v-2.25h13V18',
    { x: 3.75, y: 18, width: 3.5, height: 3, rx: 1 },
    { x: 16.75, y: 18, width: 3.5, height: 3, rx: 1 },
  ),
  'device-headphones': outline(
    'M3.75 13.5v-1.75a8.25 8.25 0 0 1 16.5 0v1.75M6.5 12v-.25a5.5 5.5 0 0 1 11 0V12',
    { x: 3, y: 12.5, width: 4.5, height: 8, rx: 2.25 },
    { x: 16.5, y: 12.5, width: 4.5, height: 8, rx: 2.25 },
  ),
  'device-laptop-video-meeting': outline(...laptop, person(8.75, 8.25, 1.5), person(15.25, 8.25, 1.5)),
  image: outline(
    { x: 3, y: 4, width: 18, height: 16, rx: 3 },
    { cx: 8.5, cy: 9, r: 1.5 },
    'M3.5 18l4-4a2 2 0 0 1 2.8 0L16 19.75M13.5 17l1.7-1.7a2 2 0 0 1 2.8 0l2.6 2.6',
  ),
  kindle: onTablet(0.5, lucide.bookOpen),
  'kindle-hold': held(6, placed(12, 9.5, 0.4, lucide.bookOpen)),
  laptop: outline(...laptop),
  'laptop-announcement': onLaptop(
    1,
    'M6.75 10.5v3h3l6 3v-9l-6 3zM8.5 13.5l.9 3H11M18 10.5a2.5 2.5 0 0 1 0 3',
  ),
  'laptop-emails': onLaptop(0.5, tabler.mail),
  'laptop-help': onLaptop(0.6, tabler.questionMark),
  'laptop-launch': outline(laptopBehind, placed(14.75, 9, 0.72, tabler.rocket)),
  'laptop-smiley': onLaptop(1, ...smile),
  'laptop-video': onLaptop(1, 'M10 8.25v7.5l6-3.75z'),
  'laptop-video-meeting': onLaptop(0.6, tabler.video),
  'link-out': outline(tabler.externalLink),
  'meeting-camera-circle': outline({ cx: 12, cy: 10, r: 7 }, ...lensAndStand),
  'meeting-camera-square': outline({ x: 5, y: 3, width: 14, height: 14, rx: 3 }, ...lensAndStand),
  'meeting-headphone-wireless': outline(tabler.deviceAirpods),
  'meeting-headphones': outline(tabler.headphones),
  'meeting-remote': outline(person(6.5, 13, 2.1), person(17.5, 13, 2.1), placed(12, 5.5, 1, ...wifi)),
  'meeting-smartphone-hold': held(7.25, person(12, 7.25, 1.6)),
  module: outline(tabler.box),
  'module-puzzle': outline(tabler.puzzle),
  'module-three-1': outline(lucide.boxes),
  monitor: outline(...monitor),
  'monitor-camera': onMonitor(0.5, tabler.camera),
  'monitor-chart': onMonitor(1, 'M8 11.5V16M12 8v8M16 13v3'),
  'monitor-graph': onMonitor(1, graph),
  'monitor-graph-line': onMonitor(1, 'M7 14l3-4 3.5 3L17 9'),
  'monitor-heart': onMonitor(0.45, tabler.heart),
  'monitor-signal': onMonitor(
    1,
    'M9.9 9.5a3.25 3.25 0 0 0 0 5M14.1 9.5a3.25 3.25 0 0 1 0 5',
    'M7.5 7.75a6 6 0 0 0 0 8.5M16.5 7.75a6 6 0 0 1 0 8.5',
    dot(12, 12),
  ),
  'monitor-smiley': onMonitor(1, ...smile),
  'network-cash': outline(tabler.worldDollar),
  'network-live': outline(lucide.globe),
  'network-signal': outline(tabler.broadcast),
  'network-www': outline(tabler.worldWww),
  'performance-phone-increase': onSmartphone(0.75, risingArrow),
  'performance-tablet-increase': onTablet(1, risingArrow),
  phone: outline(tabler.phone),
  'programming-browser': onBrowser(1, 'M7 9.5L9.5 12 7 14.5M12.5 14.5H17'),
  'programming-browser-1': onBrowser(0.55, tabler.braces),
  'programming-code': outline(tabler.code),
  'programming-monitor': onMonitor(1, code),
  'programming-search': outline(lucide.searchCode),
  'programming-search-browser': outline(
    ...browserBehind(8, 8),
    'M7.5 11l-2.25 2.25L7.5 15.5M11 10.75l-1.5 5',
    { cx: 16, cy: 15.5, r: 3.5 },
    'M18.5 18l3 3',
  ),
  'programming-team-chat-3': outline(
    person(6.5, 14, 1.9),
    person(17.5, 14, 1.9),
    speechBubble(6, 2.5, 12, 7),
    placed(12, 6, 1, brackets),
  ),
  'programming-user-chat-2': outline(
    person(7, 12, 2.25),
    speechBubble(10, 2.5, 11.5, 7),
    placed(15.75, 6, 1, brackets),
  ),
  server: outline(tabler.server),
  'server-1': outline(lucide.server),
  'server-2': outline(tabler.server2),
  'server-3': outline(
    { x: 3, y: 3, width: 18, height: 18, rx: 2.5 },
    'M3 9h18M3 15h18M14 6h3.5M14 12h3.5M14 18h3.5',
    dot(6.5, 6),
    dot(6.5, 12),
    dot(6.5, 18),
  ),
  'server-4': outline(
    { x: 4, y: 2.75, width: 16, height: 12, rx: 2.5 },
    'M4 8.75h16M12 14.75v3.5M3 20h7.25M13.75 20H21',
    dot(7.5, 5.75),
    dot(7.5, 11.75),
    { cx: 12, cy: 20, r: 1.75 },
  ),
  'server-choose': outline(
    { x: 3, y: 4, width: 18, height: 7, rx: 2.5 },
    'M11 18H5.5A2.5 2.5 0 0 1 3 15.5v-2A2.5 2.5 0 0 1 5.5 11h13',
    dot(7, 7.5),
    dot(7, 14.5),
    placed(17, 17, 0.45, lucide.mousePointer2),
  ),
  settings: outline(tabler.settings),
  'settings-slider': outline(tabler.adjustments),
  'settings-slider-desktop-horizontal': onMonitor(
    1,
    'M6.5 10H11M14 10h3.5M6.5 14.5H8M11 14.5h6.5',
    { cx: 12.5, cy: 10, r: 1.5 },
    { cx: 9.5, cy: 14.5, r: 1.5 },
  ),
  'settings-toggle-horizontal': outline(tabler.adjustmentsHorizontal),
  'settings-vertical': outline(lucide.slidersVertical),
  'shield-monitor': onMonitor(0.5, tabler.shield),
  smartphone: outline(...smartphone),
  'smartphone-call': onSmartphone(0.45, tabler.phone),
  'smartphone-help': onSmartphone(0.6, tabler.questionMark),
  'smartphone-information': outline(...smartphone, 'M12 9.75v4', dot(12, 6.75)),
  'socket-box': outline(square, 'M9 7.5v4M15 7.5v4M10 17v-1a2 2 0 0 1 4 0v1z'),
  'square-app': outline(
    square,
    ...[7.75, 13].flatMap(y => [7.75, 13].map(x => ({ x, y, width: 3.25, height: 3.25, rx: 0.75 }))),
  ),
  tablet: outline(...tablet),
  'tablet-touch': outline(
    openSheet({ x: 4, y: 2.75, width: 16, height: 18.5, radius: 2.5, corner: [10, 10] }),
    placed(15.25, 15.25, 0.65, tabler.handFinger),
  ),
  'thunderbolt-cable': outline(
    { x: 6.5, y: 7.5, width: 11, height: 10.5, rx: 2.5 },
    'M9 7.5v-4h6v4M12 18v3.5M12.75 9.75l-2.5 3h3.5l-2.5 3',
  ),
  'usb-cable': outline(tabler.usb),
  'usb-cable-1': outline(tabler.deviceUsb),
  'wall-socket': outline(square, { cx: 12, cy: 12, r: 5.5 }, dot(10, 12), dot(14, 12)),
  wifi: outline(tabler.wifi),
  'wifi-laptop': onLaptop(1, ...wifi),
  'wifi-monitor': onMonitor(1, ...wifi),
  'wifi-off': outline(tabler.wifiOff),
}
