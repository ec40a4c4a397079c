import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { get, useFormContext } from 'react-hook-form'
import { type CoverageValues, FIELDS, mergeCoverage } from './coverageValues'

interface Props {
  /** What was stored when the form last heard of it: at the last load or save. */
  baseRef: RefObject<CoverageValues>
  /** What is stored now. */
  values: CoverageValues
  /** Which coverage they are of. There may be none yet. */
  coverageId: string | undefined
}

/**
 * Draws nothing. Within the form it shows what a colleague has stored meanwhile, in the fields that nobody has changed here.
 */
export const NewValues = ({ baseRef, values, coverageId }: Props) => {
  const form = useFormContext<CoverageValues>()
  const earlierId = useRef(coverageId)
  const show = useEffectEvent(() => {
    const isOtherCoverage = !!earlierId.current && earlierId.current !== coverageId
    earlierId.current = coverageId
    const base = baseRef.current
    baseRef.current = values
    // What was typed is about the earlier one.
    if (isOtherCoverage) return form.reset(values)

    const mine = form.getValues()
    const merged = mergeCoverage({ base, mine, theirs: values })
    const changed = FIELDS.filter(field => get(merged, field) !== get(mine, field))
    for (const field of changed) form.setValue(field, get(merged, field))
    if (changed.length) void form.trigger()
  })
  useEffect(() => show(), [values, coverageId])
  return null
}
