import { isEmpty, isRecord } from '@zelto/utils/values'

/**
 * In these lists, a record needs at least one of the named fields. One without any of them can't be shown, even if it has
 * other fields. `children` and `markDefs` are parts of an article's Portable Text (see `RichText`), `rows` those of a table in
 * it, and `ingredients` belong to recipes.
 */
const NEEDED_FIELDS: Partial<Record<string, string[]>> = {
  children: ['_type'],
  markDefs: ['_key'],
  rows: ['cells'],
  ingredients: ['ingredient', 'notes'],
}

const withoutEmptyItems = (items: unknown[], listName: string) => {
  // An empty cell of a table keeps its place. Otherwise the cells after it would move to other columns.
  if (listName === 'cells') return items.map(cell => cell ?? '')

  const neededFields = NEEDED_FIELDS[listName]
  const canBeShown = (item: unknown) =>
    neededFields && isRecord(item) ? neededFields.some(field => field in item) : !isEmpty(item)
  return items.map(item => withoutGaps(item)).filter(canBeShown)
}

/**
 * Copies content without what its editors have left empty, at every depth: fields and list items that are null, "", [] or {}.
 * The components that show the content allow for missing fields, but not for null. `name` is the name of the field
 * that has this value, and empty for the whole content.
 */
export const withoutGaps = (value: unknown, name = ''): unknown => {
  if (Array.isArray(value)) return withoutEmptyItems(value, name)
  if (!isRecord(value)) return value

  const fields = Object.entries(value).map(([key, inner]) => [key, withoutGaps(inner, key)] as const)
  // An empty `text` stays, because it stands for a blank line.
  const isKept = (key: string, inner: unknown) => !isEmpty(inner) || (key === 'text' && inner === '')
  return Object.fromEntries(fields.filter(([key, inner]) => isKept(key, inner)))
}
