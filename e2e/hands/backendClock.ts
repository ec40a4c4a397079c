import { mock } from 'node:test'
import type { Page } from 'playwright-core'
import { untilQuiet } from '../readWhenQuiet'

/**
 * Stops the clock of the local back end, which runs in this process. So its insurer answers only once a journey has moved that clock,
 * however slow the machine is.
 */
export const stopBackendClock = () => mock.timers.enable({ apis: ['Date'], now: Date.now() })

/** Moves the stopped clock, once the back end has what the page has sent. */
export const moveBackendClock = async (page: Page, ms: number) => {
  await untilQuiet(page)
  mock.timers.setTime(Date.now() + ms)
}

/** Sets it right again, and lets it go on. The end of a journey does so, too. */
export const restartBackendClock = () => mock.timers.reset()
