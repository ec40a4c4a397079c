type Fields = Record<string, unknown>

const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value ? (value as Fields) : {})

/** The error itself, the error that has caused it, and so on. Ends at a cause that is in the list already. */
const listCauses = (error: unknown, found: unknown[] = []): unknown[] =>
  error && !found.includes(error) ? listCauses(fieldsOf(error).cause, [...found, error]) : found

/** Fields in which errors of failed requests carry the server's response. The last two are those of GraphQL. */
const RESPONSE_FIELDS = ['status', 'errors', 'bodyText']

const hasResponse = (error: unknown) => RESPONSE_FIELDS.some(name => name in fieldsOf(error))

/**
 * Whether this is the error of a failed request, or was caused by one. Also true if there was no response: the app's own errors
 * then have an undefined `status`.
 */
export const isRequestError = (error: unknown) => listCauses(error).some(hasResponse)

/** The names of the GraphQL fields that have failed, such as "createNote". */
const listFailedPaths = (errors: unknown) =>
  Array.isArray(errors) ? errors.map(error => [fieldsOf(error).path].flat().join('.')) : undefined

/**
 * Servers may quote a patient's readings or notes in a response, and crash reports must not contain them. For an error
 * that was caused by a server's response, this returns what to report in its place: the app's own texts, the HTTP
 * status and the GraphQL fields. For all other errors it returns undefined, and they can be reported as they are.
 */
export const summarizeRequestError = (error: unknown) => {
  const causes = listCauses(error)
  const responseIndex = causes.findIndex(hasResponse)
  if (responseIndex === -1) return undefined

  // The errors before the response were made by the app, so their texts are safe.
  const appErrors = causes.slice(0, responseIndex)
  const [message = 'A request has failed', ...otherMessages] = appErrors.map(each =>
    String(fieldsOf(each).message),
  )
  // Apollo's errors have the HTTP status as `statusCode`, the app's own as `status`.
  const { status, statusCode = status, errors } = fieldsOf(causes[responseIndex])
  return {
    error: new Error(message),
    extra: { causes: otherMessages, status: statusCode, paths: listFailedPaths(errors) },
  }
}
