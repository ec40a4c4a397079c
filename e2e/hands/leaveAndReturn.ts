import type { Page } from 'playwright-core'

/** As if another tab was opened for a moment. */
export const leaveAndReturn = async (page: Page) => {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)
    await page.waitForTimeout(100)
  }
}
