import { type ApiErrorRecord } from './apiError'

interface FailureDetails {
  /**
   * Why there was no readable response. "aborted": it took too long, or the caller has aborted the request through
   * `init.signal`. Absent for other failures.
   */
  networkProblem?: 'connectionLost' | 'aborted'
  /** Whether the response said that the request has worked, but had a web page in place of the answer. */
  isWebPage?: boolean
  /** The error that the platform threw, if any. */
  thrown?: unknown
  /** The HTTP status of a response that says that the request has failed. */
  status?: number
  /** The decoded body of that response. */
  body?: unknown
}

/** The server's own message in the body of a refusal: usually a text, but the back end promises nothing. */
const serverMessage = (body: unknown): unknown => {
  if (typeof body === 'string') return body || undefined
  const { message, error } = (body ?? {}) as { message?: unknown; error?: unknown }
  return message || error || undefined
}

/**
 * Thrown for a request without a readable response, or with an error status. Has the fields of an `ApiErrorRecord`, so that
 * `errorText` and `errorStatus` work for both.
 */
export class RequestFailure extends Error implements ApiErrorRecord {
  constructor(readonly details: FailureDetails) {
    super('The request failed')
  }
  get status() {
    return this.details.status
  }
  get isWebPage() {
    return this.details.isWebPage
  }
  get error() {
    return serverMessage(this.details.body)
  }
}
