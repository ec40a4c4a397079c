import type { Page } from 'playwright-core'

/** Waits until the page has been drawn so many times more. */
export const waitForFrames = (page: Page, count: number) =>
  page.evaluate(async frames => {
    for (let frame = 0; frame < frames; frame++) await new Promise(requestAnimationFrame)
  }, count)
