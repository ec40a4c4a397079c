import { isRecord } from '@zelto/utils/values'

/** The lists of a form, with what each of their records can't do without. */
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

/** What a page or a section may lack if it asks nothing, such as one with only a video. */
const CONTENT: Partial<Record<string, object>> = { pages: { sections: [] }, sections: { questions: [] } }

const readList = (
  name: string,
  needed: readonly string[],
  items: readonly (Record<string, any> | null)[],
) => {
  const whole = items.filter(item => item && needed.every(field => item[field] != null))
  // Nobody has to say "No" because the "Yes" is missing.
  const isForced = name === 'options' && whole.length === 1 && items.length > 1
  return isForced ? [] : whole.map(item => read({ ...CONTENT[name], ...item }))
}

const read = (value: unknown, name = ''): unknown => {
  const needed = LISTS[name]
  if (needed) return readList(name, needed, (value ?? []) as Record<string, any>[])
  if (name === 'data' && value === null) return {}
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, read(inner, key)]))
}

/**
 * The pages as a server has written them, but a gap costs only itself: null for a list is an empty one, and what is null in a
 * list is left out. A question without its choices stays: where an answer is required, the form isn't complete without it. Any
 * other null but that of `data` stays, too, since that of a label means that there is none.
 */
export const readPages = <Page>(pages: readonly Page[]) => read(pages, 'pages') as Page[]
