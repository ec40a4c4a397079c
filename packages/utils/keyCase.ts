import { capitalize } from './texts'
import { mapKeysDeep } from './values'

// The app writes the keys of objects in camel case, the back ends in snake case. `formatBody` and `formatResponse` rename all
// keys at every depth. Keys that are ids would be changed as well ("aB1" becomes "a_b_1"), so records by id have to be sent as
// lists.

/** Digits count as a word: `address1` becomes `address_1`, and `nq_type_2` becomes `nqType2`. */
const words = (key: string) => key.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []

export const snakeCase = (key: string) => words(key).join('_').toLowerCase()

export const camelCase = (key: string) =>
  words(key)
    .map((word, index) => (index ? capitalize(word) : word.toLowerCase()))
    .join('')

/**
 * The body of a request, as JSON with keys in snake case. Form data stays as it is. A leading underscore gets lost, unlike in a
 * response. So far, no request has such a key.
 */
export const formatBody = (body: unknown): FormData | string =>
  body instanceof FormData ? body : JSON.stringify(mapKeysDeep(body ?? {}, snakeCase))

/** The body of a response with keys in camel case. A leading underscore stays (`_type`), and an empty body gives {}. */
export const formatResponse = <Answer>(body: unknown) =>
  mapKeysDeep(body || {}, key => (key.startsWith('_') ? '_' : '') + camelCase(key)) as Answer
