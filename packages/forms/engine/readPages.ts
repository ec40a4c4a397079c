import { isRecord } from '@zelto/utils/values'

/**
 * The lists in a form, by the names of their fields. A list is found by its name alone, wherever it stands: the options of a question
 * may also be in its `data`. So a new field of a form must not have one of these names, unless it contains the same kind of list.
 *
 * An item is left out if it lacks one of the fields given here, since nothing could be shown for it.
 */
const REQUIRED_FIELDS: Partial<Record<string, readonly string[]>> = {
  pages: [],
  sections: [],
  questions: ['key', 'type'],
  optionsSchema: ['key', 'type'],
  options: ['value'],
  linkOptions: ['url'],
  validation: ['type'],
  showWhen: ['key'],
}

/** A page or a section without questions, such as one with only a video, may come without these lists. */
const DEFAULT_FIELDS: Partial<Record<string, object>> = {
  pages: { sections: [] },
  sections: { questions: [] },
}

type Item = Record<string, unknown> | null

const readList = (name: string, requiredFields: readonly string[], items: readonly Item[]) => {
  const completeItems = items.filter(item => item && requiredFields.every(field => item[field] != null))
  // If only "No" is left of "Yes" and "No", the question is shown without options. Otherwise "No" would be the only way to go on.
  const isOnlyOneLeft = completeItems.length === 1 && items.length > 1
  if (name === 'options' && isOnlyOneLeft) return []
  return completeItems.map(item => readValue({ ...DEFAULT_FIELDS[name], ...item }))
}

const readValue = (value: unknown, name = ''): unknown => {
  const requiredFields = REQUIRED_FIELDS[name]
  if (requiredFields) return readList(name, requiredFields, (value ?? []) as Item[])
  if (name === 'data' && value === null) return {}
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([field, inner]) => [field, readValue(inner, field)]))
}

/**
 * Reads the pages of a form as the server has sent them. If it has left something empty, the rest is still shown: null in the
 * place of a list counts as an empty list, and incomplete items of a list are left out.
 *
 * A question that comes without its options stays, although nobody can answer it. If it requires an answer, a submit shows the
 * error "Required" there, and the person can't go on until the server sends the options. If the question were left out instead, the
 * form would pass as complete, and nobody would notice that the answer is missing.
 */
export const readPages = <Page>(pages: readonly Page[]) => readValue(pages, 'pages') as Page[]
