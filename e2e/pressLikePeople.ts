import type { Locator, Page } from 'playwright-core'
import { waitForFrames } from './hands/waitForFrames'

/**
 * The app ignores a press that follows another one within this time, at the same place and on something else: it takes it for
 * the second half of a double press.
 */
export const REST_MS = 500
/** A little more than the distance that counts as the same place there, in points. */
const SAME_PLACE = 25

/** When the last press was, by the clock of `performance`: journeys may change that of `Date`. */
let lastPressTime = -REST_MS

/** Runs in each page and frame. Notes where it was clicked, by whatever means. */
const noteClicks = () =>
  addEventListener(
    'click',
    ({ clientX, clientY, detail }) => {
      // A key or a screen reader clicks at no place.
      if (detail > 0) Object.assign(globalThis, { lastClick: { x: clientX, y: clientY } })
    },
    { capture: true },
  )

/** Runs in the page. Whether the middle of an element lies where the last click was. */
const isAtLastClick = (element: Element, distance: number) => {
  const { lastClick } = globalThis as unknown as { lastClick?: { x: number; y: number } }
  const { x, y, width, height } = element.getBoundingClientRect()
  return !!lastClick && Math.hypot(x + width / 2 - lastClick.x, y + height / 2 - lastClick.y) <= distance
}

/** All ways in which journeys press something. */
const PRESSES = ['check', 'click', 'dblclick', 'tap', 'uncheck'] as const
type Press = (this: Locator, options?: { trial?: boolean }) => Promise<void>
type Evaluate = (this: Locator, read: typeof isAtLastClick, distance: number) => Promise<boolean>

/** Has presses at the place of the last one wait as long as people do, who first see what that has brought. */
const slowDown = (press: Press, evaluate: Evaluate): Press =>
  async function (options) {
    if (performance.now() - lastPressTime < REST_MS) {
      // This presses nothing, but waits until the target is there, stands still and can be pressed.
      await press.call(this, { ...options, trial: true })
      if (await evaluate.call(this, isAtLastClick, SAME_PLACE))
        await this.page().waitForTimeout(Math.max(0, lastPressTime + REST_MS - performance.now()))
    }
    await press.call(this, options)
    lastPressTime = performance.now()
  }

/** The focus may move a frame or two after what has brought it there, and a key goes to where it is. */
const pressKeysLikePeople = (page: Page) => {
  const { keyboard } = page
  const { press } = keyboard
  keyboard.press = async (...key) => {
    await waitForFrames(page, 2)
    await press.apply(keyboard, key)
  }
}

let areSlow = false

/** To be called for each new page, before it opens anything. */
export const pressLikePeople = async (page: Page) => {
  await page.addInitScript(noteClicks)
  pressKeysLikePeople(page)
  if (areSlow) return
  areSlow = true
  // The library doesn't export the class that all locators belong to.
  const locators = Object.getPrototypeOf(page.locator('body')) as Record<string, Press>
  // As it is now: journeys read only when no answer is on its way (`readWhenQuiet.ts`), but presses don't wait for that.
  const evaluate = locators.evaluate as unknown as Evaluate
  for (const name of PRESSES) locators[name] = slowDown(locators[name]!, evaluate)
}
