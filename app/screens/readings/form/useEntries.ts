import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { useEffect, useState } from 'react'
import { useClosedInSession } from '../../../storage/useClosedInSession'
import { useDraft } from '../../../storage/useDraft'

/**
 * What a person enters into a form, beginning with what `start` gives. It is forgotten when the form closes. If the session
 * ends by itself before that, the same person finds it there again, with the time of the reading.
 */
export const useEntries = <Entries extends object>(kind: Biomarker, start: () => Entries) => {
  const { draft, keepDraft } = useDraft<Entries>(kind)
  const [first] = useState(() => draft ?? start())
  const [entries, setEntries] = useState(first)
  useEffect(() => {
    if (entries !== first) keepDraft(entries)
  }, [entries, first, keepDraft])
  const forget = () => keepDraft(undefined)
  useClosedInSession(forget)
  const change = (changes: Partial<Entries>) => setEntries(now => ({ ...now, ...changes }))
  return { entries, change, forget }
}
