import { isRecord } from '@zelto/utils/values'

/** The lists of a form, with what each of their records can't do without. */
const LISTS: Partial<Record<string, readonly string[]>> = {
  sections: [],
  questions: ['key', 'type'],
  optionsSchema: ['key', 'type'],
  options: ['value'],
  linkOptions: ['url'],
}

/** Without this list nobody can answer a question of the type. */
const NEEDED_LISTS: Partial<Record<string, string>> = {
  radio: 'options',
  select: 'options',
  dropdownSelect: 'options',
  checklist: 'options',
  objectList: 'optionsSchema',
}

const canBeAnswered = (item: Record<string, any>) =>
  (item.data ?? item)[NEEDED_LISTS[item.type] ?? ''] !== null

const read = (value: unknown, name = ''): unknown => {
  const needed = LISTS[name]
  if (needed)
    return ((value ?? []) as Record<string, any>[])
      .filter(item => needed.every(field => item[field] != null) && canBeAnswered(item))
      .map(item => read(item))
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, read(inner, key)]))
}

/**
 * The pages as a server has written them, but a gap costs only itself: null for a list is an empty one, and a question that
 * nobody could answer is left out. Any other null stays, since that of a label means that there is none.
 */
export const readPages = <Page>(pages: readonly Page[]) => pages.map(page => read(page) as Page)
