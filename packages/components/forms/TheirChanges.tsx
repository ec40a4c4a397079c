import { mergeFields, type Versions } from '@zelto/utils/merge'
import { isDeepEqual } from '@zelto/utils/values'
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { useFormContext } from 'react-hook-form'

interface Props<Values> {
  /**
   * The values that the form and the stored record had in common last. A field that differs from them has an unsaved edit. They
   * change twice: this component sets them to `theirs` when it merges, and the caller to the form's values when these are saved.
   */
  baseRef: RefObject<Values>
  /** The version that is stored now. Somebody else may have changed it. */
  theirs: Values
  /**
   * Returns the values that the form is to show. By default, a field keeps what was typed here, and otherwise gets the new
   * value.
   */
  merge?: (versions: Versions<Values>) => Values
  /**
   * The id of the record, undefined for one that isn't stored yet. If another record takes its place, the form starts over.
   */
  recordId?: string
}

/**
 * Merges changes by others into the enclosing form, while somebody fills it in. Shows nothing itself. `Versions` explains
 * `base`, `mine` and `theirs`.
 */
export const TheirChanges = <Values extends object>({
  baseRef,
  theirs,
  merge = mergeFields,
  recordId,
}: Props<Values>) => {
  const form = useFormContext<Values>()
  const lastRecordId = useRef(recordId)

  const mergeIntoForm = useEffectEvent(() => {
    const base = baseRef.current
    // Updated before the form, whose listeners may store the new values as a draft, together with the base.
    baseRef.current = theirs

    const isOtherRecord = lastRecordId.current && lastRecordId.current !== recordId
    lastRecordId.current = recordId
    if (isOtherRecord) return form.reset(theirs)

    const mine = form.getValues()
    const merged = merge({ base, mine, theirs })
    if (isDeepEqual(merged, mine)) return
    form.setValues(merged)
    // Updates the errors of the changed values. Fields that the person hasn't reached yet show none: see `useField`.
    void form.trigger()
  })
  useEffect(() => mergeIntoForm(), [theirs, recordId])
  return null
}
