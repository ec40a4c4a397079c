import { useEffect, useEffectEvent, useRef } from 'react'
import { get, useFormContext } from 'react-hook-form'
import { type CoverageValues, FIELDS, mergeValues } from './coverageValues'

interface Props {
  values: CoverageValues
  /** Which coverage they are of. There may be none yet. */
  coverageId: string | undefined
}

/** Takes what was loaded anew into the form around it, without touching what is being typed. */
export const NewValues = ({ values, coverageId }: Props) => {
  const form = useFormContext<CoverageValues>()
  const taken = useRef({ values, coverageId })
  const take = useEffectEvent(() => {
    const { values: since, coverageId: earlierId } = taken.current
    taken.current = { values, coverageId }
    if (since === values) return
    if (earlierId && earlierId !== coverageId) return form.reset(values)
    const typed = form.getValues()
    const merged = mergeValues(typed, since, values)
    const changed = FIELDS.filter(field => get(merged, field) !== get(typed, field))
    for (const field of changed) form.setValue(field, get(merged, field))
    if (changed.length) void form.trigger()
  })
  useEffect(() => take(), [values, coverageId])
  return null
}
