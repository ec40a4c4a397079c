import { captureException } from '@zelto/platform/crashReporter'
import { isRequestError } from '@zelto/platform/crashReporter/summarizeRequestError'

/**
 * What `httpClient` and `PAClient` throw for each failed request to the patient API. Without a status there was no readable
 * answer.
 */
export interface ApiErrorRecord {
  /** The server's own message: usually a text, but the back end promises nothing. */
  error?: unknown
  status?: number
  /**
   * Whether a web page came in place of the answer. If a hotel's network has sent it, the back end knows nothing of the call. If the back
   * end has sent it, it may have done what it was asked for.
   */
  isWebPage?: boolean
}

const fieldOf = (thrown: unknown, name: string): unknown =>
  typeof thrown === 'object' && thrown ? (thrown as Record<string, unknown>)[name] : undefined

/**
 * Checks the name, because importing the class would load the GraphQL client while the app starts, which takes time. The tests of
 * this file use the class itself, and notice another name.
 */
const isGraphQLError = (thrown: unknown) => fieldOf(thrown, 'name') === 'CombinedGraphQLErrors'

/**
 * The text to show to the person for anything that was thrown: the server's message, or `fallback` if there is none. The
 * message of a program error, such as a TypeError, is never shown.
 */
export const errorText = (thrown: unknown, fallback: string): string => {
  const text = fieldOf(thrown, isGraphQLError(thrown) ? 'message' : 'error')
  return typeof text === 'string' && text ? text : fallback
}

/** The HTTP status that the server has refused a call with. Undefined if there was no answer. */
export const errorStatus = (thrown: unknown): number | undefined => {
  const status = fieldOf(thrown, 'status')
  return typeof status === 'number' ? status : undefined
}

/** Whether a call has failed because a web page came in place of the answer. */
export const hasGotWebPage = (thrown: unknown) => fieldOf(thrown, 'isWebPage') === true

/** Statuses that ask to try later: "Request Timeout" and "Too Many Requests". */
const TEMPORARY_STATUSES = [408, 429]

/** Whether the back end would refuse the same call again. Other failures may be temporary. */
export const isRefusal = (thrown: unknown) => {
  const status = errorStatus(thrown) ?? 0
  return status >= 400 && status < 500 && !TEMPORARY_STATUSES.includes(status)
}

/** The text of an error for logs and reports, in the words of a developer. For a text to show take `errorText`. */
export const messageForLogs = (thrown: unknown) => (thrown instanceof Error ? thrown.message : String(thrown))

/**
 * Reports an error of the app's own code, such as a TypeError. Ignores failed requests, which `sendFetch` reports, and errors
 * that were caused by one.
 */
export const reportProgramError = (thrown: unknown) => {
  if (thrown instanceof Error && !isRequestError(thrown)) captureException(thrown)
}
