import { captureException } from '@zelto/platform/crashReporter'
import { withoutSecrets } from '@zelto/platform/links'
import { network } from '@zelto/platform/network'
import { messageForLogs } from './apiError'
import { type RequestFailure } from './RequestFailure'

interface FailedCall {
  url: string
  method: string | undefined
  /** How often a login was sent again after a timeout. */
  loginRetries?: number
}

/** Without a connection every request fails, so only every third of these failures is reported. */
const LOST_CONNECTIONS_PER_REPORT = 3
let lostConnections = 0

const shouldReport = ({ details }: RequestFailure) => {
  if (details.networkProblem !== 'connectionLost') return true
  lostConnections++
  return lostConnections % LOST_CONNECTIONS_PER_REPORT === 0
}

/**
 * "/api/v1/tasks/7f/confirm" becomes "/api/v1/tasks/…/confirm": each part with a digit is an id, except for the API's version.
 */
const pathWithoutIds = (address: string) =>
  address.replace(/^\w+:\/\/[^/]*/, '').replace(/\/(?!v\d\/)[^/]*\d[^/]*/g, '/…')

/**
 * Tells the crash reporter about a failed request, without anything that the server has answered: it may be a patient's data.
 */
export const reportFailure = async (
  failure: RequestFailure,
  { url, method, loginRetries = 0 }: FailedCall,
) => {
  if (!shouldReport(failure)) return
  const { thrown, status, networkProblem } = failure.details
  const address = withoutSecrets(url)
  // Only network errors are reported as they are. Any other error may quote the response.
  const isNetworkError = !!networkProblem && !!thrown
  const error = isNetworkError ? thrown : new Error('Error in sendFetch')
  // Reports are grouped by their error, which is the same for all refusals. The fingerprint sorts those by request and status.
  const fingerprint = isNetworkError ? undefined : [String(method), pathWithoutIds(address), String(status)]

  const netInfo = await network.getState().catch(() => undefined)
  captureException(error, {
    level: 'warning',
    fingerprint,
    tags: { url: address },
    extra: {
      error: messageForLogs(error),
      status,
      url: address,
      method,
      retryLoginAttempts: loginRetries,
      netInfo,
    },
  })
}
