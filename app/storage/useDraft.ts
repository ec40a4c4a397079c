import { useCallback, useState } from 'react'
import { useSelector } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'
import { draftOf, keepDraft as keep } from './drafts'

/**
 * For a field in which a person writes. Gives what the same person had written there when the session ended by itself,
 * and a function that has to get the text after each change.
 */
export const useDraft = (field: 'chatMessage' | 'personalNote') => {
  // The field is still there when a logout has emptied the store.
  const [person] = useState(useSelector(selectPersonId))
  const keepDraft = useCallback((text: string) => keep(person, field, text), [person, field])
  return { draft: draftOf<string>(person, field), keepDraft }
}
