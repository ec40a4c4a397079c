/** What every call of the patient API throws when it fails. Without a status no readable answer came. */
export interface ApiErrorRecord {
  /** What the server said; as a rule a text. */
  error?: unknown
  status?: number
}

const fieldOf = (thrown: unknown, name: string): unknown =>
  typeof thrown === 'object' && thrown ? (thrown as Record<string, unknown>)[name] : undefined

/** The text to show for anything that was thrown: the server's, or else the caller's own. */
export const errorText = (thrown: unknown, otherwise: string): string => {
  const text = fieldOf(thrown, 'error') || fieldOf(thrown, 'message')
  return typeof text === 'string' && text ? text : otherwise
}

/** The HTTP status, under the name that the patient API or the GraphQL client gives it. */
export const errorStatus = (thrown: unknown): number | undefined => {
  const status = fieldOf(thrown, 'status') ?? fieldOf(thrown, 'statusCode')
  return typeof status === 'number' ? status : undefined
}
