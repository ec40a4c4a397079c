import { withoutSecrets } from '../links/redact'

/** Whatever may be an address within a text. */
const ADDRESS = /[^\s"'<>]*\/[^\s"'<>]*/g

/** Where the service's library keeps the query and the fragment of an address beside the rest. */
const CUT_OFF = ['http.query', 'http.fragment']

const isPlain = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value))

/** A copy in which no text holds the secrets of an address. */
export const redactTexts = <Value>(value: Value): Value => {
  const redacted = (part: unknown): unknown => {
    if (typeof part === 'string') return part.replace(ADDRESS, withoutSecrets)
    if (Array.isArray(part)) return part.map(redacted)
    if (!isPlain(part)) return part
    const entries = Object.entries(part).filter(([key]) => !CUT_OFF.includes(key))
    return Object.fromEntries(entries.map(([key, inner]) => [key, redacted(inner)]))
  }
  return redacted(value) as Value
}

/** The same for a whole report. What the library keeps in it for itself isn't sent, and stays as it is. */
export const redactEvent = <Event extends { sdkProcessingMetadata?: unknown }>({
  sdkProcessingMetadata,
  ...event
}: Event) => ({ ...redactTexts(event), sdkProcessingMetadata }) as Event
