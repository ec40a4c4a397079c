import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { findViolations } from './findViolations'
import { setFontScale } from './hands/setFontScale'

/** The folder for pictures, set by `npm run pictures`. Without it, tests check and take no pictures. */
export const picturesFolder = process.env.PICTURES

const PHONE = { width: 390, height: 844 }
const SIZES = [PHONE, { width: 320, height: 568 }, { width: 1280, height: 800 }]

export interface View {
  size: typeof PHONE
  /** What the sample people read. By default each has their own language. */
  language?: string
}

const VIEWS: View[] = SIZES.flatMap(size => ['en', 'es'].map(language => ({ size, language })))

const TIMEOUT_MS = 5 * 60_000
/** The gallery alone takes some minutes. */
const PICTURES_TIMEOUT_MS = 10 * 60_000

/** One test at phone size, or for pictures one in each window size and language. */
export const testInViews = (name: string, run: (view: View) => Promise<void>) => {
  if (!picturesFolder) return void test(name, { timeout: TIMEOUT_MS }, () => run({ size: PHONE }))
  void describe(name, () => {
    for (const view of VIEWS)
      void test(`${view.size.width} wide, ${view.language}`, { timeout: PICTURES_TIMEOUT_MS }, () =>
        run(view),
      )
  })
}

/** Screens and pages of the gallery come on separate sheets. A gallery page is taken in its full height. */
export const takePicture = async (
  page: Page,
  { size, language }: View,
  kind: 'screens' | 'gallery',
  name: string,
) => {
  // Until it has faded in, with its pictures.
  await page.waitForTimeout(1000)
  await page.screenshot({
    path: `${picturesFolder}/${kind}-${size.width}x${size.height}/${name}, ${language}.png`,
    fullPage: kind === 'gallery',
    animations: 'disabled',
    timeout: TIMEOUT_MS,
  })
}

/** How much larger texts are with the largest font size of a phone. */
const LARGEST_FONT = 2

/** The page's title, and what it has to be: the only heading of level 1 that a person can come to. */
const readNames = (page: Page) =>
  page.evaluate(() => {
    const headings = [...document.querySelectorAll('h1')].filter(
      heading => !heading.closest('[inert]') && heading.checkVisibility({ visibilityProperty: true }),
    )
    const names = headings.map(({ textContent }) => `${textContent.replace(/\s+/g, ' ')} - Zelto`)
    return { title: document.title, expected: names.join(' and ') }
  })

const checkName = async (page: Page, name: string) => {
  let names = await readNames(page)
  // The title follows a moment later.
  if (names.title !== names.expected) {
    await page.waitForTimeout(500)
    names = await readNames(page)
  }
  assert.equal(names.title, names.expected, `${name}: the heading names the page`)
}

/** Checks the accessibility of the screen on show, or takes its pictures: one as it is, one with the largest font. */
export const look = async (page: Page, view: View, name: string) => {
  if (!picturesFolder) {
    await checkName(page, name)
    return assert.deepEqual(await findViolations(page), [], name)
  }
  await takePicture(page, view, 'screens', name)
  await setFontScale(page, LARGEST_FONT)
  await takePicture(page, view, 'screens', `${name}, largest`)
  await setFontScale(page, 1)
}
