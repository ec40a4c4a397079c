import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { get, useFormContext } from 'react-hook-form'
import { type CoverageValues, FIELDS, mergeValues } from './coverageValues'

interface Props {
  /** What the form held when it was last loaded or saved. */
  sinceRef: RefObject<CoverageValues>
  /** What is loaded now. */
  values: CoverageValues
  /** Which coverage they are of. There may be none yet. */
  coverageId: string | undefined
}

/** Takes what was loaded anew into the form around it, without touching what is being typed. */
export const NewValues = ({ sinceRef, values, coverageId }: Props) => {
  const form = useFormContext<CoverageValues>()
  const earlierId = useRef(coverageId)
  const take = useEffectEvent(() => {
    const isOther = earlierId.current && earlierId.current !== coverageId
    earlierId.current = coverageId
    const typed = form.getValues()
    const merged = isOther ? values : mergeValues(typed, sinceRef.current, values)
    sinceRef.current = values
    if (isOther) return form.reset(values)
    const changed = FIELDS.filter(field => get(merged, field) !== get(typed, field))
    for (const field of changed) form.setValue(field, get(merged, field))
    if (changed.length) void form.trigger()
  })
  useEffect(() => take(), [values, coverageId])
  return null
}
