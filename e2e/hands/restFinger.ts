import type { Page } from 'playwright-core'

/**
 * Waits until a press counts again at the place of the last one. Before that, the app takes it for the second half of a double
 * press, if something else is there by now. To be called where a journey would be faster than people are.
 */
export const restFinger = (page: Page) => page.waitForTimeout(500)
