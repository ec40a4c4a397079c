import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { findViolations } from './findViolations'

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

const TIMEOUT_MS = 2 * 60_000

/** One test at phone size, or for pictures one in each window size and language. */
export const testInViews = (name: string, run: (view: View) => Promise<void>) => {
  if (!picturesFolder) return void test(name, { timeout: TIMEOUT_MS }, () => run({ size: PHONE }))
  void describe(name, () => {
    for (const view of VIEWS)
      void test(`${view.size.width} wide, ${view.language}`, { timeout: TIMEOUT_MS }, () => run(view))
  })
}

/** Screens and pages of the gallery come on separate sheets. A gallery page is taken in its full height. */
export const takePicture = async (
  page: Page,
  { size, language }: View,
  kind: 'screens' | 'gallery',
  name: string,
) => {
  // Until it has faded in.
  await page.waitForTimeout(500)
  await page.screenshot({
    path: `${picturesFolder}/${kind}-${size.width}x${size.height}/${name}, ${language}.png`,
    fullPage: kind === 'gallery',
    animations: 'disabled',
  })
}

/** How far `AppText` grows with the phone's font size. Here those texts grow as well that keep their size on phones. */
const LARGEST_FONT = 1.4

/** The headings of level 1 that a person can come to. */
const mainHeadings = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('h1')]
      .filter(heading => !heading.closest('[inert]') && heading.checkVisibility({ visibilityProperty: true }))
      .map(heading => heading.textContent.replace(/\s+/g, ' ')),
  )

/** Checks the accessibility of the screen on show, or takes its pictures: one as it is, one with the largest font. */
export const look = async (page: Page, view: View, name: string) => {
  if (!picturesFolder) {
    assert.deepEqual(await findViolations(page), [], name)
    // One heading names the screen, and with it the page.
    return assert.deepEqual(
      [await page.title()],
      (await mainHeadings(page)).map(text => `${text} - Zelto`),
      name,
    )
  }
  await takePicture(page, view, 'screens', name)
  const style = await page.addStyleTag({ content: `[dir=auto] { zoom: ${LARGEST_FONT} }` })
  await takePicture(page, view, 'screens', `${name}, largest`)
  await style.evaluate(element => element.parentNode!.removeChild(element))
}
