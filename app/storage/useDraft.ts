import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { onAppStateChange } from '@zelto/platform/appState'
import { useCallback, useEffect, useState } from 'react'
import { useSelector } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'
import * as drafts from './drafts'

export type Field =
  | 'applicantPhone'
  | 'basicInformation'
  | 'chatMessage'
  | 'insurance'
  | 'personalNote'
  | 'structuredChat'
  | 'supportTicket'
  /** The form for readings of this kind. */
  | Biomarker
  /** The form that asks why something wasn't helpful, with the id of that thing. */
  | `feedback ${string}`
  /** The forms of a dialog in the chat, with its id. */
  | `dialog ${number}`

/**
 * Loads the draft that the same person has written in a field or form before, if the session ended by itself meanwhile. A long
 * text is also there after the end of the app (`isLastingDraft`).
 *
 * The caller passes each change to `saveDraft`.
 *
 * `theirs` is the value that the back end has now, for a field that changes one. If another device has changed it since the
 * draft was written, the draft is outdated, and `draft` is undefined.
 */
export const useDraft = <Value = string>(field: Field, theirs?: unknown) => {
  // The person from the first render: after a logout the store has none, but the field may still be open.
  const [person] = useState(useSelector(selectPersonId))
  const saveDraft = useCallback(
    (value: Value | undefined) => drafts.saveDraft(person, field, value, theirs),
    [person, field, theirs],
  )
  useEffect(() => {
    if (!drafts.isLastingDraft(field)) return undefined
    const store = () => drafts.storeLastingDrafts(person)
    // The system may end an app in the background at any moment.
    const unsubscribe = onAppStateChange(store)
    return () => {
      unsubscribe()
      // The session may have ended, and the app may be closed before the next login.
      store()
    }
  }, [field, person])

  /** Deletes the draft, unless another open field of the same name has replaced this value. */
  const deleteDraftIfSame = (value: Value) => drafts.deleteDraftIfSame(person, field, value)
  return { draft: drafts.getDraft<Value>(person, field, theirs), saveDraft, deleteDraftIfSame }
}
