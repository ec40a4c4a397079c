// What all requests to the enrollment portal share, with or without a session. The portal is the back end for applicants.

import { NetworkError as PortalError } from '../api/NetworkError'
import { reportFailure } from '../api/reportFailure'
import { request } from '../api/request'
import { type RequestFailure } from '../api/RequestFailure'

const API = '/api/v1'

/** Adds the missing beginning of a path: "users/self" becomes "/api/v1/users/self". A complete path stays as it is. */
export const checkAndUpdatePrefix = (path: string) => {
  const fullPath = path.startsWith('/') ? path : `/${path}`
  return fullPath.startsWith(API) ? fullPath : API + fullPath
}

/** Sends a request to the portal and reports a failure. `onHeaders` is called before the body of the response has arrived. */
export const sendToPortal = async (
  url: string,
  init: RequestInit,
  onHeaders?: (headers: Headers) => void,
) => {
  try {
    return await request(url, init, { onHeaders })
  } catch (thrown) {
    const failure = thrown as RequestFailure
    const hasResponse = !!failure.status
    const error = hasResponse ? new PortalError(url, failure.details) : failure
    void reportFailure(error, { url, method: init.method })
    throw error
  }
}
