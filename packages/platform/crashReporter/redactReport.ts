import { withoutSecrets } from '../links/redact'

/** Matches everything in a text that may be an address. */
const ADDRESS = /[^\s"'<>]*\/[^\s"'<>]*/g

/** Fields in which Sentry stores the query and the fragment of an address by themselves. They are left out. */
const SECRET_FIELDS = ['http.query', 'http.fragment']

const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value))

/**
 * Returns a copy with the secrets removed from all addresses in its texts. The value must not contain itself. Events never
 * do when they arrive here, because Sentry has limited their depth before (@sentry/core, prepareEvent.js).
 */
export const redactTexts = <Value>(value: Value): Value => {
  const redact = (part: unknown): unknown => {
    if (typeof part === 'string') return part.replace(ADDRESS, address => withoutSecrets(address))
    if (Array.isArray(part)) return part.map(redact)
    if (!isPlainObject(part)) return part
    const entries = Object.entries(part).filter(([key]) => !SECRET_FIELDS.includes(key))
    return Object.fromEntries(entries.map(([key, field]) => [key, redact(field)]))
  }
  return redact(value) as Value
}

/**
 * Returns a copy of a whole report without the secrets in its addresses. Sentry's internal `sdkProcessingMetadata`
 * stays as it is: Sentry still needs it, and doesn't send it.
 */
export const redactEvent = <Event extends { sdkProcessingMetadata?: unknown }>({
  sdkProcessingMetadata,
  ...event
}: Event) => ({ ...redactTexts(event), sdkProcessingMetadata }) as Event
