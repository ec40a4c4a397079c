import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { isSame } from '@zelto/utils/values'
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

interface Draft<Value> {
  value: Value
  /** What was stored when the person began to write. */
  before: unknown
}

/**
 * For a field in which a person writes. Gives what the same person had written there when the session ended by itself,
 * and a function that has to get the text after each change. If the field changes something that the back end has, that is
 * `stored`: once it is another one, it comes from another device, and the draft counts no more.
 */
export const useDraft = <Value = string>(field: Field, stored?: unknown) => {
  // The field is still there when a logout has emptied the store.
  const [person] = useState(useSelector(selectPersonId))
  const [before] = useState(stored)
  const keepDraft = useCallback(
    (value: Value | undefined) =>
      keep(person, field, value === undefined ? undefined : ({ value, before } satisfies Draft<Value>)),
    [person, field, before],
  )
  const kept = draftOf<Draft<Value>>(person, field)
  return { draft: kept && isSame(kept.before, stored) ? kept.value : undefined, keepDraft }
}
