import { useEffect, useState } from 'react'
import { useClosedByPerson } from './useClosedByPerson'
import { type Field, useDraft } from './useDraft'

/**
 * The state of a form that normally opens with the values of `getInitial`. But if the session has ended by itself while the
 * same person was filling in the form, or if the app has started its screens again, the form opens with what they had entered.
 * `isOutdated` can refuse that draft.
 *
 * Call `deleteDraft` as soon as the entries are sent: if the session ended before the form has closed, it would open with them
 * again.
 */
export const useEntries = <Entries extends object>(
  field: Field,
  getInitial: () => Entries,
  isOutdated: (draft: Entries) => boolean = () => false,
) => {
  const { draft, saveDraft, deleteDraftIfSame } = useDraft<Entries>(field)
  const [initialEntries] = useState(() => (draft && !isOutdated(draft) ? draft : getInitial()))
  const [entries, setEntries] = useState(initialEntries)

  useEffect(() => {
    if (entries !== initialEntries) saveDraft(entries)
  }, [entries, initialEntries, saveDraft])

  // The person doesn't want these entries any more. If a second form of this kind is open, though, the draft may be that form's by
  // now, and stays.
  useClosedByPerson(() => deleteDraftIfSame(entries))

  const change = (changes: Partial<Entries>) => setEntries(current => ({ ...current, ...changes }))
  const deleteDraft = () => saveDraft(undefined)
  return { entries, change, deleteDraft }
}
