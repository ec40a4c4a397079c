import { isRecord } from '@zelto/utils/values'

/** The lists in a form, with the fields without which a record of the list is left out. */
const LISTS: Partial<Record<string, readonly string[]>> = {
  pages: [],
  sections: [],
  questions: ['key', 'type'],
  optionsSchema: ['key', 'type'],
  options: ['value'],
  linkOptions: ['url'],
  validation: ['type'],
  showWhen: ['key'],
}

/** A page or a section that asks nothing, such as one with only a video, may come without these lists. */
const CONTENT: Partial<Record<string, object>> = { pages: { sections: [] }, sections: { questions: [] } }

const readList = (
  name: string,
  needed: readonly string[],
  items: readonly (Record<string, any> | null)[],
) => {
  const complete = items.filter(item => item && needed.every(field => item[field] != null))
  // If only "No" is left of "Yes" and "No", the question is shown without options: nobody should have to say "No".
  const leavesNoChoice = name === 'options' && complete.length === 1 && items.length > 1
  return leavesNoChoice ? [] : complete.map(item => read({ ...CONTENT[name], ...item }))
}

const read = (value: unknown, name = ''): unknown => {
  const needed = LISTS[name]
  if (needed) return readList(name, needed, (value ?? []) as Record<string, any>[])
  if (name === 'data' && value === null) return {}
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, read(inner, key)]))
}

/**
 * Reads the pages of a form in which the server has left something empty, so that as much as possible can still be shown.
 * Null in the place of a list becomes an empty list, and a record of a list that lacks what it needs is left out. But a
 * question without its options stays: if its answer is required, and nobody has given it yet, the form must not pass as
 * complete. A label may be null, which means that there is none.
 */
export const readPages = <Page>(pages: readonly Page[]) => read(pages, 'pages') as Page[]
