// Draws the two pictures of the pages that lead to the app (gallery/public/images). Only needed when they should change:
// npx tsx scripts/drawDownloads.ts
import { mkdirSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { color } from '@zelto/tokens/color'
import { launchBrowser } from '../e2e/browser'
import { withFewColours } from './fewColours'

/**
 * Resolved from the place of this script, so the pictures land there whatever folder the command
 * runs in. The slash at the end matters, because a picture's name is appended directly.
 */
const folder = fileURLToPath(new URL('../gallery/public/images/', import.meta.url))

const {
  white,
  calciumTeal100: mist,
  calciumTeal300: haze,
  calciumTeal900: ink,
  chlorineGreen100: mint,
  chlorineGreen300: leaf,
  chlorineGreen500: green,
  chlorineGreen700: forest,
  phosphorousOrange300: sun,
  oxygenBlue700: blue,
} = color
/**
 * The lighter tone is for the face, the fingers and the thumb; the shade is for the neck and the
 * palm, which lie behind them.
 */
const SKIN = '#c98f6b'
const SKIN_SHADE = '#b57a57'

/**
 * SVG applies the last transform first, so `more` works around the content's own origin before the
 * shift. With `scale(.56)` the phone of 140 x 280 becomes 78.4 x 156.8, and its top left corner
 * still lands on x, y.
 */
const at = (x: number, y: number, content: string, more = '') =>
  `<g transform="translate(${x} ${y}) ${more}">${content}</g>`
const bar = (x: number, y: number, width: number, height: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${fill}" />`
/**
 * Without `fill="none"` SVG would fill even an open path with black. The round ends reach half the
 * width beyond the path: 4.5 for the ring of width 9.
 */
const line = (d: string, stroke: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" />`

/**
 * The rows in PHONE start 36 apart and are 30 high, which leaves gaps of 6. The last one ends at
 * 264, just above the lower edge of the screen at 274.
 */
const step = (y: number, isDone: boolean) =>
  at(
    14,
    y,
    `<rect width="112" height="30" rx="8" fill="${white}" />
    <circle cx="16" cy="15" r="8" fill="${isDone ? green : mist}" />
    ${isDone ? line('M12.5 15.2l2.5 2.6 4.6-5', white, 2) : ''}
    ${bar(32, 9, isDone ? 52 : 64, 5, haze)}${bar(32, 18, isDone ? 34 : 26, 4, mist)}`,
  )

/** A phone of 140 x 280, with the app's Today. */
const PHONE = `
  <rect width="140" height="280" rx="22" fill="${ink}" />
  <path d="M6 24a18 18 0 0 1 18-18h92a18 18 0 0 1 18 18v232a18 18 0 0 1-18 18H24a18 18 0 0 1-18-18z" fill="${mint}" />
  ${bar(52, 12, 36, 6, ink)}
  ${bar(14, 32, 58, 8, forest)}${bar(14, 46, 38, 5, leaf)}
  <circle cx="116" cy="40" r="10" fill="${sun}" />
  <rect x="14" y="62" width="112" height="92" rx="10" fill="${white}" />
  <circle cx="70" cy="108" r="32" fill="none" stroke="${mint}" stroke-width="9" />
  ${line('M70 76a32 32 0 1 1-30.4 42', green, 9)}
  <path d="M70 121c-8-5.600-13-10-13-15.500a6.800 6.800 0 0 1 13-3 6.800 6.800 0 0 1 13 3c0 5.500-5 9.900-13 15.500z" fill="${sun}" />
  ${step(162, true)}${step(198, true)}${step(234, false)}`

/** Two links of a chain, 24 x 24. */
const CHAIN = line(
  'M10 14a5 5 0 0 0 7.500.5l3-3a5 5 0 0 0-7-7l-1.700 1.700M14 10a5 5 0 0 0-7.500-.5l-3 3a5 5 0 0 0 7 7l1.700-1.700',
  white,
  2.4,
)

/**
 * The balloon is 192 x 94, and its tail reaches down to 112. Scaled by 1.25 the chain measures 30,
 * so at 30, 32 its middle is 45, 47, that of the blue tile.
 */
const MESSAGE = `
  <path d="M16 0h160a16 16 0 0 1 16 16v62a16 16 0 0 1-16 16H40l-20 18v-18h-4a16 16 0 0 1-16-16V16A16 16 0 0 1 16 0z" fill="${white}" stroke="${haze}" stroke-width="2" />
  <rect x="16" y="18" width="58" height="58" rx="14" fill="${blue}" />
  ${at(30, 32, CHAIN, 'scale(1.25)')}
  ${bar(88, 24, 84, 8, haze)}${bar(88, 42, 60, 8, haze)}${bar(88, 60, 74, 8, blue)}`

/**
 * The origin is the middle of the pot's rim: the stem and leaves have negative y, and the pot
 * reaches 37 down. Placed at y 253, it stands on the ground line at 290.
 */
const plant = (x: number, y: number) =>
  at(
    x,
    y,
    `${line('M0 0C0-30 2-52 8-74M1-26C-6-36-14-42-22-44M3-44c8-8 16-12 24-13', forest, 3)}
    <path d="M8-74c-12-10-12-26-2-38 12 10 14 26 2 38z" fill="${green}" />
    <path d="M-22-44c-14 2-24-5-28-18 14-3 25 4 28 18z" fill="${leaf}" />
    <path d="M27-57c1-14 11-22 25-22 0 14-10 23-25 22z" fill="${leaf}" />
    <path d="M-20 0h40l-5 32a6 6 0 0 1-6 5H-9a6 6 0 0 1-6-5z" fill="${sun}" />`,
  )

/**
 * Later parts cover earlier ones. The message ends at x 276 and the phone starts at 256, so the
 * balloon must follow the phone to overlap its edge.
 */
const illustration = `
  <path d="M64 292C10 250 6 160 52 104 96 50 160 70 224 42c70-30 150-50 222-12 66 36 104 110 88 182-6 30-20 56-40 80z" fill="${mist}" />
  ${bar(24, 290, 508, 4, haze)}
  ${at(256, 12, PHONE)}
  ${at(84, 66, MESSAGE)}
  ${line('M54 96H30M54 114H14M54 132H34', haze, 4)}
  ${at(
    384,
    216,
    `<circle r="30" fill="${sun}" stroke="${white}" stroke-width="5" />${line('M0-13V9M-9 1l9 9 9-9M-11 15h22', ink, 4)}`,
  )}
  ${plant(472, 253)}
  <circle cx="446" cy="78" r="9" fill="${leaf}" /><circle cx="474" cy="104" r="5" fill="${sun}" />
  <circle cx="120" cy="226" r="7" fill="${leaf}" /><circle cx="96" cy="248" r="4" fill="${white}" />`

/** A hand on the phone: what is behind it, and the fingers around its edges. */
const PALM = `<path d="M-9 196c0 44 12 68 30 86l4 60h82l6-60c20-20 36-50 36-100z" fill="${SKIN_SHADE}" />`
/**
 * Each finger sits 26 lower than the one before, 3 apart. Their right ends run from 153 to 147, so
 * they stick out 13 to 7 beyond the phone's edge at 140.
 */
const FINGERS = [0, 1, 2, 3]
  .map(
    i => `<rect x="${127 - i}" y="${136 + 26 * i}" width="${26 - i}" height="23" rx="11" fill="${SKIN}" />`,
  )
  .join('')
/**
 * Turned around a point on the phone's left edge, so that it comes from outside and points up
 * across the screen.
 */
const THUMB = `<rect x="-18" y="176" width="46" height="25" rx="12.500" fill="${SKIN}" transform="rotate(-38 0 190)" />`

/** A person from the waist up, who shows a phone. The phone's hand reaches around it. */
const hero = `
  <clipPath id="frame"><path d="M0 0h300v260H0z" /></clipPath>
  <circle cx="150" cy="134" r="126" fill="${mist}" />
  <circle cx="262" cy="40" r="8" fill="${leaf}" /><circle cx="284" cy="62" r="4.500" fill="${sun}" />
  <circle cx="24" cy="70" r="6" fill="${sun}" />
  <g clip-path="url(#frame)">
    <path d="M76 74c-4-34 14-54 40-54 28 0 44 20 40 54-2 18 4 28 8 42H70c4-14 8-26 6-42z" fill="${ink}" stroke="${ink}" stroke-width="6" stroke-linejoin="round" />
    <path d="M30 262c0-68 14-104 56-112l30-6 30 6c42 8 56 44 56 112z" fill="${green}" />
    <path d="M100 112h32v34c0 10-7 16-16 16s-16-6-16-16z" fill="${SKIN_SHADE}" />
    <path d="M86 78c0-22 12-34 30-34s30 12 30 34c0 26-13 44-30 44S86 104 86 78z" fill="${SKIN}" />
    <path d="M84 82c0-28 14-42 34-42 18 0 30 14 30 40-14-2-28-10-36-24-6 14-16 22-28 26z" fill="${ink}" />
    <circle cx="104" cy="84" r="2.600" fill="${ink}" /><circle cx="129" cy="84" r="2.600" fill="${ink}" />
    ${line('M107 101c5 6 14 6 19 0', ink, 2.6)}
    ${line('M62 262c0-20 2-34 6-46', forest, 3)}
    ${at(180, 54, PALM + PHONE + FINGERS + THUMB, 'rotate(6) scale(.56)')}
    <path d="M150 262c6-14 12-26 22-36l52 6c4 10 4 20 0 30z" fill="${forest}" stroke="${forest}" stroke-width="6" stroke-linejoin="round" />
  </g>`

/**
 * The size is both the viewBox and the window, so the content's coordinates must fit within it.
 * The name becomes that of the PNG.
 */
const PICTURES = [
  { name: 'download-illustration', width: 556, height: 331, content: illustration },
  { name: 'download-hero', width: 300, height: 260, content: hero },
]

const draw = async () => {
  const browser = await launchBrowser()
  // Two pixels for each unit: the illustration of 556 x 331 becomes a PNG of 1112 x 662.
  const page = await browser.newPage({ deviceScaleFactor: 2 })
  for (const { name, width, height, content } of PICTURES) {
    // A screenshot takes just the window, so this size decides where the picture ends.
    await page.setViewportSize({ width, height })
    // The body's usual margin would shift the drawing and cut it off.
    await page.setContent(
      `<body style="margin: 0"><svg style="display: block" viewBox="0 0 ${width} ${height}">${content}</svg>`,
    )
    // Keeps what the drawing leaves free transparent instead of white.
    const png = await page.screenshot({ omitBackground: true })
    // The page is needed here too, so the browser may close only after the last picture.
    writeFileSync(`${folder}${name}.png`, await withFewColours(page, png))
  }
  await browser.close()
}

mkdirSync(folder, { recursive: true })
void draw()
