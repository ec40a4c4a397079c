import { captureException } from '@zelto/platform/crashReporter'
import { RequestFailure } from './request'

/** What every call of the patient API throws when it fails. Without a status no readable answer came. */
export interface ApiErrorRecord {
  /** What the server said; as a rule a text. */
  error?: unknown
  status?: number
}

const fieldOf = (thrown: unknown, name: string): unknown =>
  typeof thrown === 'object' && thrown ? (thrown as Record<string, unknown>)[name] : undefined

/** By its name: the class itself would bring the GraphQL client into the start of the app. */
const isOfGraphQL = (thrown: unknown) => fieldOf(thrown, 'name') === 'CombinedGraphQLErrors'

/** The text to show for anything that was thrown: what the server says, or else the caller's own. */
export const errorText = (thrown: unknown, otherwise: string): string => {
  const text = fieldOf(thrown, isOfGraphQL(thrown) ? 'message' : 'error')
  return typeof text === 'string' && text ? text : otherwise
}

/** The HTTP status of a refused call. */
export const errorStatus = (thrown: unknown): number | undefined => {
  const status = fieldOf(thrown, 'status')
  return typeof status === 'number' ? status : undefined
}

/** What an error says to programmers. */
export const errorMessage = (thrown: unknown) => (thrown instanceof Error ? thrown.message : String(thrown))

/** Reports what went wrong in the app itself, and not in a call. People can't do anything about it. */
export const reportProgramError = (thrown: unknown) => {
  if (thrown instanceof Error && !(thrown instanceof RequestFailure) && !isOfGraphQL(thrown))
    captureException(thrown)
}
