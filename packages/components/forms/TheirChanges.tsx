import { mergeFields, type Versions } from '@zelto/utils/merge'
import { isDeepEqual } from '@zelto/utils/values'
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { useFormContext } from 'react-hook-form'

interface Props<Values> {
  /**
   * What was stored when the form last heard of it. The form sets it to what it has saved, and this component to what it has
   * shown.
   */
  baseRef: RefObject<Values>
  /** What is stored now. */
  theirs: Values
  /** Gives the values that the form is to show. Without it, each field keeps what was typed there. */
  merge?: (versions: Versions<Values>) => Values
  /** Of the record that the form edits. When another record takes its place, the form begins anew. */
  recordId?: string
}

/** Shows in the form around it what others have changed meanwhile, and leaves alone what was typed here. */
export const TheirChanges = <Values extends object>({
  baseRef,
  theirs,
  merge = mergeFields,
  recordId,
}: Props<Values>) => {
  const form = useFormContext<Values>()
  const shownId = useRef(recordId)

  const show = useEffectEvent(() => {
    const base = baseRef.current
    // Set before the form changes: at each change, `OrderForm` keeps a draft of the form's values together with this base.
    baseRef.current = theirs

    // A record that has just been made has had no id until now.
    const isOtherRecord = shownId.current && shownId.current !== recordId
    shownId.current = recordId
    if (isOtherRecord) return form.reset(theirs)

    const mine = form.getValues()
    const merged = merge({ base, mine, theirs })
    if (isDeepEqual(merged, mine)) return
    form.setValues(merged)
    void form.trigger()
  })
  useEffect(() => show(), [theirs, recordId])
  return null
}
