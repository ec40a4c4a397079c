import { isRecord } from './values'

/** "blue" gives "Blue", and so does "BLUE". */
export const capitalize = (text: string | null | undefined) =>
  text ? text[0]!.toUpperCase() + text.slice(1).toLowerCase() : ''

/** "darkRed" gives "Dark Red", "ana maría" gives "Ana María". */
export const startCase = (text: string | null | undefined) =>
  (text ?? '')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[\s_-]+/)
    .filter(Boolean)
    .map(word => word[0]!.toUpperCase() + word.slice(1))
    .join(' ')

/** "ana maría" gives "Ana María". What else is in a name stays as its owner writes it: "DeShawn", "Anne-Marie". */
export const capitalizeWords = (name: string | null | undefined) =>
  (name ?? '').replace(/(^|[\s-])\p{Ll}/gu, beginning => beginning.toUpperCase())

/** "MY BLOOD glucose" gives "My Blood Glucose". White space stays as it is. */
export const toTitleCase = (text: string) => text.replace(/[\p{L}\p{N}_]\S*/gu, capitalize)

/**
 * A copy of a text, or of a form's values, without blanks around any text: phones add one to a word that they complete, and
 * copied texts bring some along.
 */
export const trimTexts = <Value>(value: Value): Value => {
  if (typeof value === 'string') return value.trim() as Value
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, trimTexts(inner)])) as Value
}

/** Phones write another apostrophe than most keyboards, which have no accents either. */
const toSearchable = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replace(/[’‘ʼ]/g, "'").toLowerCase()

/** Whether a name has in it what somebody looks for. Phones add a blank to a word that they complete. */
export const containsText = (name: string | null | undefined, typed: string) =>
  toSearchable(name ?? '').includes(toSearchable(typed.trim()))
