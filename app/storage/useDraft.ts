import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { useCallback, useState } from 'react'
import { useSelector } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'
import { draftOf, forgetDraft as forget, keepDraft as keep } from './drafts'

export type Field =
  | 'applicantPhone'
  | 'basicInformation'
  | 'chatMessage'
  | 'insurance'
  | 'personalNote'
  | 'structuredChat'
  | 'supportTicket'
  /** The forms for readings. */
  | Biomarker
  /** Why something wasn't helpful, by its id. */
  | `feedback ${string}`
  /** The forms of a dialog in the chat, by its id. */
  | `dialog ${number}`

/**
 * For a field in which a person writes. `keepDraft` has to get the text after each change. If the session ends by itself, the same
 * person gets it back as `draft` when they open the field again.
 *
 * Some fields change a value that the back end has already, which is `theirs`. If another device changes that value, it is no
 * longer the one for which the draft was written. Then there is no `draft`.
 */
export const useDraft = <Value = string>(field: Field, theirs?: unknown) => {
  // The field is still there when a logout has emptied the store.
  const [person] = useState(useSelector(selectPersonId))
  const keepDraft = useCallback(
    (value: Value | undefined) => keep(person, field, value, theirs),
    [person, field, theirs],
  )
  /** Forgets this value, unless another field of the same name has kept something else since. */
  const forgetDraft = (value: Value) => forget(person, field, value)
  return { draft: draftOf<Value>(person, field, theirs), keepDraft, forgetDraft }
}
