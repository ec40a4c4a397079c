import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { isSame } from '@zelto/utils/values'
import { useEffect, useRef } from 'react'
import { useFormContext } from 'react-hook-form'

interface Props {
  /** Another object means that the page starts again. */
  start: object
  resume: () => Record<string, unknown>
  leave: (values: Record<string, unknown>) => void
  /** Another check comes with another language. */
  validate: unknown
}

/** Keeps the fields of a page in step with the form that the page belongs to. */
export const PageValues = ({ start, resume, leave, validate }: Props) => {
  const form = useFormContext()
  const latest = useLatest({ form, resume, leave })
  const started = useRef(start)
  useEffect(() => {
    if (started.current === start) return
    started.current = start
    const values = latest.current.resume()
    // The page's own submit changes nothing that is on show.
    latest.current.form.reset(values, { keepValues: isSame(values, latest.current.form.getValues()) })
  }, [start, latest])
  useEffect(() => {
    // Errors on show change with the language.
    if (Object.keys(latest.current.form.getErrors()).length) void latest.current.form.trigger()
  }, [validate, latest])
  useEffect(
    () => () => {
      // The latest ones are meant: those of the moment at which the page is left.
      // oxlint-disable-next-line react/exhaustive-deps
      const { form: left, leave: keep } = latest.current
      keep(left.getValues())
    },
    [latest],
  )
  return null
}
