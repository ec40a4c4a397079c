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
  | ProfileField
  /** The forms for readings. */
  | Biomarker
  /** Why something wasn't helpful, by its id. */
  | `feedback ${string}`
  /** The forms of a dialog in the chat, by its id. */
  | `dialog ${number}`

/** What people can change in their profile. */
export type ProfileField =
  | 'emergencyContact'
  | 'nickname'
  | 'personalGoal'
  | 'phone'
  | 'preferredLanguage'
  | 'timezone'

/**
 * For a field in which a person writes. Gives what the same person had written there when the session ended by itself, and
 * a function that has to get the text after each change.
 *
 * Some fields change what the back end has, which is `theirs`. Once another device has changed that, the draft is outdated, and
 * not given. An editor that stays open meanwhile also says what it began with: `base`.
 */
export const useDraft = <Value = string>(field: Field, theirs?: unknown, base = theirs) => {
  // The field is still there when a logout has emptied the store.
  const [person] = useState(useSelector(selectPersonId))
  const keepDraft = useCallback(
    (value: Value | undefined) => keep(person, field, value, base),
    [person, field, base],
  )
  /** Forgets this value, unless another field of the same name has kept something else since. */
  const forgetDraft = (value: Value) => forget(person, field, value)
  return { draft: draftOf<Value>(person, field, theirs), keepDraft, forgetDraft }
}
