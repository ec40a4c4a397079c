import { isRecord } from './values'

// Four functions capitalize words, each in its own way:
//
// |                  | "darkRed"  | "BLOOD pressure" | "anne-marie DeShawn"  |
// | ---------------- | ---------- | ---------------- | --------------------- |
// | `capitalize`     | "Darkred"  | "Blood pressure" | "Anne-marie deshawn"  |
// | `toTitleCase`    | "Darkred"  | "Blood Pressure" | "Anne-marie Deshawn"  |
// | `startCase`      | "Dark Red" | "BLOOD Pressure" | "Anne Marie De Shawn" |
// | `capitalizeName` | "DarkRed"  | "BLOOD Pressure" | "Anne-Marie DeShawn"  |

/** Only the first letter of the whole text becomes a capital. */
export const capitalize = (text: string | null | undefined) =>
  text ? text[0]!.toUpperCase() + text.slice(1).toLowerCase() : ''

/** For texts that people read: capitalizes each word, and makes its other letters small. */
export const toTitleCase = (text: string) => text.replace(/[\p{L}\p{N}_]\S*/gu, capitalize)

/** For identifiers, such as the name of a colour: divides them into words, and capitalizes each. */
export const startCase = (text: string | null | undefined) =>
  (text ?? '')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[\s_-]+/)
    .filter(Boolean)
    .map(word => word[0]!.toUpperCase() + word.slice(1))
    .join(' ')

/** For names of people. Only the first letters change: all others stay as the person writes them. */
export const capitalizeName = (name: string | null | undefined) =>
  (name ?? '').replace(/(^|[\s-])\p{Ll}/gu, wordStart => wordStart.toUpperCase())

/** Removes the blanks at both ends of a text, and marks that nobody sees, such as a blank without a width (U+200B). */
const trim = (text: string) => text.replace(/^[\s\p{Cf}]+|[\s\p{Cf}]+$/gu, '')

/**
 * Trims a text, or all texts of a form's values, also within records but not within lists. Phones add a blank to a word that
 * they complete, and copied texts often have blanks and invisible marks around them.
 */
export const trimTexts = <Value>(value: Value): Value => {
  if (typeof value === 'string') return trim(value) as Value
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, trimTexts(inner)])) as Value
}

/** Returns a text in small letters, without accents, and with straight apostrophes: phones type curly ones. */
export const toSearchable = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replace(/[’‘ʼ]/g, "'").toLowerCase()

/** Whether a text contains what somebody has typed into a search field, apart from accents and capitals. */
export const containsText = (text: string | null | undefined, typedText: string) =>
  toSearchable(text ?? '').includes(toSearchable(trim(typedText)))
