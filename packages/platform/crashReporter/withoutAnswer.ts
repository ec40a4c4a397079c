type Fields = Record<string, unknown>

const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value ? (value as Fields) : {})

/** The error and what has caused it. */
const chainOf = (error: unknown): unknown[] => (error ? [error, ...chainOf(fieldsOf(error).cause)] : [])

/** Whether this tells of a failed request. Those of GraphQL have `errors`, or `bodyText` if they can't be read. */
const isAnswer = (error: unknown) => ['status', 'errors', 'bodyText'].some(name => name in fieldsOf(error))

/** Only names of the schema. */
const pathsOf = (errors: unknown) =>
  Array.isArray(errors) ? errors.map(each => [fieldsOf(each).path].flat().join('.')) : undefined

/**
 * What a server answers may quote a patient's readings and notes. If such an answer has caused the error, this gives what
 * to report in its place: the app's own texts, the HTTP status, and which fields of GraphQL have failed.
 */
export const withoutAnswer = (error: unknown) => {
  const chain = chainOf(error)
  const index = chain.findIndex(isAnswer)
  if (index === -1) return undefined
  const { status, statusCode = status, errors } = fieldsOf(chain[index])
  const [text, ...causes] = chain.slice(0, index).map(each => String(fieldsOf(each).message))
  return {
    error: new Error(text ?? 'A request has failed'),
    facts: { causes, status: statusCode, paths: pathsOf(errors) },
  }
}
