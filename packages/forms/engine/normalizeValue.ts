import { isRecord } from '@zelto/utils/values'
import { toText } from './fieldValues'

const AMERICAN_PHONE = /^\+1(\d{3})(\d{3})(\d{4})$/

const isDefined = (value: unknown) => value !== undefined

/**
 * Makes values equal that mean the same. The server stores some in another way than the fields of a form have them.
 *
 * | in a field                             | on the server    | both become      |
 * | -------------------------------------- | ---------------- | ---------------- |
 * | "3 "                                   | 3                | "3"              |
 * | "true"                                 | true             | "true"           |
 * | "555-555-0100"                         | "+15555550100"   | "555-555-0100"   |
 * | "", [], or a record with nothing in it | null             | undefined        |
 */
export const normalizeValue = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    const items = value.map(normalizeValue).filter(isDefined)
    return items.length ? items : undefined
  }
  if (isRecord(value)) {
    const fields = Object.entries(value).map(([key, inner]) => [key, normalizeValue(inner)] as const)
    return fields.some(([, inner]) => isDefined(inner)) ? Object.fromEntries(fields) : undefined
  }
  if (value === null) return undefined
  const text = toText(value)
  // Neither a text nor a number: undefined, or an object such as a file.
  if (typeof text !== 'string') return text
  return text.trim().replace(AMERICAN_PHONE, '$1-$2-$3') || undefined
}
