import { keepMyFields, type Versions } from '@zelto/utils/merge'
import { isSame } from '@zelto/utils/values'
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { useFormContext } from 'react-hook-form'

interface Props<Values> {
  /**
   * What was stored when the form last heard of it. Once the changes are shown, that is `theirs`. A form that saves its
   * values sets it, too.
   */
  baseRef: RefObject<Values>
  /** What is stored now. */
  theirs: Values
  /** Gives what the form shows then. Without it each field keeps what was typed. */
  merge?: (versions: Versions<Values>) => Values
  /** Of the record that is edited. The form begins anew with another one, but not with the first. */
  recordId?: string
}

/** Shows in the form around it what others have changed meanwhile, and leaves alone what was typed here. */
export const TheirChanges = <Values extends object>({
  baseRef,
  theirs,
  merge = keepMyFields,
  recordId,
}: Props<Values>) => {
  const form = useFormContext<Values>()
  const earlierId = useRef(recordId)
  const show = useEffectEvent(() => {
    const isOther = earlierId.current && earlierId.current !== recordId
    earlierId.current = recordId
    const base = baseRef.current
    // Before the form changes, since whoever listens to it may ask for the base.
    baseRef.current = theirs
    if (isOther) return form.reset(theirs)

    const mine = form.getValues()
    const merged = merge({ base, mine, theirs })
    if (isSame(merged, mine)) return
    form.setValues(merged)
    void form.trigger()
  })
  useEffect(() => show(), [theirs, recordId])
  return null
}
