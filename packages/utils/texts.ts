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

/** "MY BLOOD glucose" gives "My Blood Glucose". White space stays as it is. */
export const toTitleCase = (text: string) => text.replace(/[\p{L}\p{N}_]\S*/gu, capitalize)
