import { captureException } from '@zelto/platform/crashReporter'
import { RequestFailure } from './request'

/** What every failed request of the patient API throws. Without a status there was no readable answer. */
export interface ApiErrorRecord {
  /** The server's message, usually a text. */
  error?: unknown
  status?: number
}

const fieldOf = (thrown: unknown, name: string): unknown =>
  typeof thrown === 'object' && thrown ? (thrown as Record<string, unknown>)[name] : undefined

/** Checks the name, since importing the class would load the GraphQL client when the app starts. */
const isGraphQLError = (thrown: unknown) => fieldOf(thrown, 'name') === 'CombinedGraphQLErrors'

/** The text to show for anything that was thrown: the server's message, or else the caller's own text. */
export const errorText = (thrown: unknown, fallback: string): string => {
  const text = fieldOf(thrown, isGraphQLError(thrown) ? 'message' : 'error')
  return typeof text === 'string' && text ? text : fallback
}

/** The HTTP status of a refused call. */
export const errorStatus = (thrown: unknown): number | undefined => {
  const status = fieldOf(thrown, 'status')
  return typeof status === 'number' ? status : undefined
}

/** Whether the back end will refuse the same call again. Other failures may be temporary. */
export const isRefusal = (thrown: unknown) => {
  const status = errorStatus(thrown) ?? 0
  return status >= 400 && status < 500 && status !== 408 && status !== 429
}

/** For logs and reports, never to be shown. */
export const errorMessage = (thrown: unknown) => (thrown instanceof Error ? thrown.message : String(thrown))

/** Reports errors of the app's own code, such as a TypeError, but no failed requests. */
export const reportProgramError = (thrown: unknown) => {
  if (thrown instanceof Error && !(thrown instanceof RequestFailure) && !isGraphQLError(thrown))
    captureException(thrown)
}
