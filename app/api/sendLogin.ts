import { captureMessage } from '@zelto/platform/crashReporter'
import { network } from '@zelto/platform/network'
import { dismissLoadingLoginModal, navigateToLoadingLoginModal } from '../navigation/modals'
import { REACHABILITY_PROBES } from '../settings'
import { request } from './request'
import { RequestFailure } from './RequestFailure'

const REPORT_DELAY_MS = 5000
const LAST_TRY_TIMEOUT_MS = 60_000

/**
 * Tests which addresses the phone can reach, and reports the results after 5 seconds. Returns a function that cancels the
 * report, for a login that succeeds or is refused within that time.
 */
const reportSlowLogin = (url: string, baseUrl: string) => {
  const results: Record<string, string> = { netInfo: '', url, root: baseUrl }
  const probe = (name: string, address: string) => {
    results[name] = 'not reached in 5 seconds'
    fetch(address).then(
      () => {
        results[name] = 'reachable'
      },
      () => {},
    )
  }
  for (const [name, address] of Object.entries(REACHABILITY_PROBES)) probe(name, address)
  probe('urlReachable', url)
  probe('rootReachable', baseUrl)
  network.getState().then(
    state => {
      results.netInfo = JSON.stringify(state)
    },
    () => {},
  )
  const timer = setTimeout(() => captureMessage('Login Timeout', { extra: results }), REPORT_DELAY_MS)
  return () => clearTimeout(timer)
}

/** Only the timeout aborts a login: nobody passes it a signal of their own. */
const hasTimedOut = (failure: unknown) =>
  failure instanceof RequestFailure && failure.details.networkProblem === 'aborted'

/**
 * Sends a login, and repeats it up to twice when it times out: the last time with a long timeout and a notice on the
 * screen. `onRetry` gets the number of each repetition.
 */
export const sendLogin = async (
  url: string,
  init: RequestInit,
  baseUrl: string,
  onRetry: (retries: number) => void,
) => {
  try {
    return await request(url, init)
  } catch (failure) {
    if (!hasTimedOut(failure)) throw failure
  }

  onRetry(1)
  const cancelReport = reportSlowLogin(url, baseUrl)
  try {
    const answer = await request(url, init)
    cancelReport()
    return answer
  } catch (failure) {
    // After a second timeout, the report has been sent already.
    if (!hasTimedOut(failure)) {
      cancelReport()
      throw failure
    }
  }

  onRetry(2)
  void navigateToLoadingLoginModal()
  try {
    const answer = await request(url, init, { timeoutMs: LAST_TRY_TIMEOUT_MS })
    // Turns the automatic login off (`login`): with so slow a connection it would delay each start of the app.
    return { ...(answer as object), no_auto_login: true }
  } finally {
    void dismissLoadingLoginModal()
  }
}
