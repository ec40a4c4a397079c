import { isEmpty, isRecord } from '@zelto/utils/values'

/** What each record in a list of this name can't do without: one of these fields. */
const NEEDED: Partial<Record<string, string[]>> = {
  children: ['_type'],
  markDefs: ['_key'],
  rows: ['cells'],
  ingredients: ['ingredient', 'notes'],
}

/**
 * A copy without what the editors left empty, at every depth, so that a gap takes nothing else away: an empty field is
 * absent, and so is an item of a list that is empty or lacks what it needs. Only texts and the cells of a table keep their
 * places.
 */
export const withoutGaps = (value: unknown, name = ''): unknown => {
  if (Array.isArray(value)) {
    if (name === 'cells') return value.map(cell => cell ?? '')
    const needed = NEEDED[name]
    return value
      .map(item => withoutGaps(item))
      .filter(item => (needed && isRecord(item) ? needed.some(field => field in item) : !isEmpty(item)))
  }
  if (!isRecord(value)) return value
  const fields = Object.entries(value).map(([key, inner]) => [key, withoutGaps(inner, key)] as const)
  return Object.fromEntries(
    fields.filter(([key, inner]) => (key === 'text' && inner === '') || !isEmpty(inner)),
  )
}
