import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useEffect, useRef } from 'react'
import { useFormContext } from 'react-hook-form'

interface Props {
  /** Another object means that the page starts again, but for what the person has typed. */
  start: object
  /** What was submitted. Another object comes with the page's own submit. */
  answers: object
  resume: () => Record<string, unknown>
  leave: (values: Record<string, unknown>) => void
  /** Another check comes with another language. */
  validate: unknown
}

/** Keeps the fields of a page in step with the form that the page belongs to. */
export const PageValues = ({ start, answers, resume, leave, validate }: Props) => {
  const form = useFormContext()
  const latest = useLatest({ form, resume, leave })
  const last = useRef({ start, answers })
  useEffect(() => {
    const before = last.current
    last.current = { start, answers }
    if (before.start === start) return
    // The page's own submit changes nothing that is on show: the person may have gone on typing.
    latest.current.form.reset(latest.current.resume(), { keepValues: before.answers !== answers })
  }, [start, answers, latest])
  useEffect(() => {
    // Errors on show change with the language.
    if (Object.keys(latest.current.form.getErrors()).length) void latest.current.form.trigger()
  }, [validate, latest])
  useEffect(
    () => () => {
      // The latest ones are meant: those of the moment at which the page is left, or gets another start.
      // oxlint-disable-next-line react/exhaustive-deps
      const { form: left, leave: keep } = latest.current
      keep(left.getValues())
    },
    [start, latest],
  )
  return null
}
