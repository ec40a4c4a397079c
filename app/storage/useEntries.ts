import { useEffect, useState } from 'react'
import { useClosedByPerson } from './useClosedByPerson'
import { type Field, useDraft } from './useDraft'

/**
 * The state of a form that opens with the values of `getInitial`, or with a draft: what the same person had entered when the app
 * closed the form by itself, because the session had ended or the language had changed. `isOutdated` can refuse the draft.
 *
 * The draft is deleted when the person closes the form. Call `deleteDraft` as soon as the entries are sent: if the session ended
 * before the form has closed, it would open with them again.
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
