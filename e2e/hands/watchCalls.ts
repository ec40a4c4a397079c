import type { Page, Request } from 'playwright-core'

/** From one answer to the call that follows from it, which is sent at once. */
const QUIET_MS = 100

/**
 * Gives a function that waits until the page has all answers to what it has asked so far, and to what follows from them. For
 * journeys that move the page's clock: answers take as long as before, so the page would find that none has come in time. Also for
 * those that expect something to be gone once everything is loaded.
 */
export const watchCalls = (page: Page) => {
  const underWay = new Set<Request>()
  page.on('request', call => underWay.add(call))
  page.on('requestfinished', call => underWay.delete(call))
  page.on('requestfailed', call => underWay.delete(call))
  return async () => {
    do {
      while (underWay.size) await page.waitForTimeout(10)
      await page.waitForTimeout(QUIET_MS)
    } while (underWay.size)
  }
}
