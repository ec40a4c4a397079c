import { capitalize } from './texts'
import { copyWithKeys } from './values'

// Digits are words of their own: address1 is address_1 on the wire, and nq_type_2 is nqType2.
const words = (key: string) => key.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []

export const snakeCase = (key: string) => words(key).join('_').toLowerCase()

export const camelCase = (key: string) =>
  words(key)
    .map((word, index) => (index ? capitalize(word) : word.toLowerCase()))
    .join('')

/** The body of a request as the back end reads it. Form data goes as it is. */
export const formatBody = (body: unknown): FormData | string =>
  body instanceof FormData ? body : JSON.stringify(copyWithKeys(body ?? {}, snakeCase))

/** The answer to a request as the app reads it: `_type` keeps its underscore, and an empty answer is {}. */
export const formatResponse = <Answer>(body: unknown) =>
  copyWithKeys(body || {}, key => (key.startsWith('_') ? '_' : '') + camelCase(key)) as Answer
