import { useCallback, useState } from 'react'
import { addLogoutCleanup } from '../api/logoutCleanups'
import { useSelector } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'

type Field = 'chatMessage' | 'personalNote'

/** What each person has begun to write, by their id. In memory only. */
const drafts = new Map<string | number, Partial<Record<Field, string>>>()

// Whoever logs out is done. After a session that has ended by itself the person comes back to go on.
addLogoutCleanup(async (isByPerson, person) => isByPerson && person && drafts.delete(person))

/**
 * For a field in which a person writes. Gives what the same person had written there when the session ended by itself,
 * and a function that has to get the text after each change.
 */
export const useDraft = (field: Field) => {
  // The field is still there when a logout has emptied the store.
  const [person] = useState(useSelector(selectPersonId))
  const keepDraft = useCallback(
    (text: string) => {
      if (person) drafts.set(person, { ...drafts.get(person), [field]: text })
    },
    [person, field],
  )
  return { draft: person ? drafts.get(person)?.[field] : undefined, keepDraft }
}
