import { useEffect, useState } from 'react'
import { useClosedInSession } from './useClosedInSession'
import { type Field, useDraft } from './useDraft'

/**
 * What a person enters into a form that opens anew each time; at first it has what `start` gives. If the session ends by
 * itself while the form is open, or the app begins anew, the same person finds it all there again, unless it is outdated.
 * What was sent has to be forgotten at once: the session may end before the form has gone.
 */
export const useEntries = <Entries extends object>(
  field: Field,
  start: () => Entries,
  isOutdated: (draft: Entries) => boolean = () => false,
) => {
  const { draft: kept, keepDraft, forgetDraft } = useDraft<Entries>(field)
  const [first] = useState(() => (kept && !isOutdated(kept) ? kept : start()))
  const [entries, setEntries] = useState(first)
  useEffect(() => {
    if (entries !== first) keepDraft(entries)
  }, [entries, first, keepDraft])
  const forget = () => keepDraft(undefined)
  // A newer form that lies above this one goes on.
  useClosedInSession(() => forgetDraft(entries))
  const change = (changes: Partial<Entries>) => setEntries(now => ({ ...now, ...changes }))
  return { entries, change, forget }
}
