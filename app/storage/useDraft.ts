import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { useCallback, useState } from 'react'
import { useSelector } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'
import { draftOf, keepDraft as keep } from './drafts'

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

/** Those that people can change. */
export type ProfileField =
  | 'emergencyContact'
  | 'nickname'
  | 'personalGoal'
  | 'phone'
  | 'preferredLanguage'
  | 'timezone'

/**
 * For a field in which a person writes. Gives what the same person had written there when the session ended by itself,
 * and a function that has to get the text after each change. If the field changes something that the back end has, that is
 * `stored`: an older draft doesn't hide it. `before` is what it had when the person began to write.
 */
export const useDraft = <Value = string>(field: Field, stored?: unknown, before = stored) => {
  // The field is still there when a logout has emptied the store.
  const [person] = useState(useSelector(selectPersonId))
  const keepDraft = useCallback(
    (value: Value | undefined) => keep(person, field, value, before),
    [person, field, before],
  )
  /** Forgets it, unless another field of the same name has kept something else since. */
  const forgetDraft = (own: Value) => {
    if (draftOf(person, field, stored) === own) keepDraft(undefined)
  }
  return { draft: draftOf<Value>(person, field, stored), keepDraft, forgetDraft }
}
