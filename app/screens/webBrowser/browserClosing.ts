import { closeWebBrowser } from '@zelto/platform/webBrowser'
import { wait } from '@zelto/utils/wait'

/** iPhones don't always report that a browser view has closed. Then the next one opens after this time. */
const MAX_CLOSING_MS = 2000

let closing = Promise.resolve()

export const closeBrowserView = () => {
  closing = Promise.race([closeWebBrowser(), wait(MAX_CLOSING_MS)])
}

/**
 * Resolves once the last browser view has closed. Wait for it before opening another one: an iPhone would otherwise close both. Never
 * rejects, because `closeWebBrowser` doesn't either.
 */
export const whenBrowserViewHasClosed = () => closing
