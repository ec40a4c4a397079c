import type { Page, Route } from 'playwright-core'

/**
 * Holds the next request to a path until `await (await held).continue()`. So a journey needn't guess how long its own steps
 * take on a busy machine.
 */
export const holdRequest = (page: Page, path: string) =>
  new Promise<Route>(resolve => void page.route(`**${path}`, resolve, { times: 1 }))
