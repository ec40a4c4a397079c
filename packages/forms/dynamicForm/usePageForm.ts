import { formResolver } from '@zelto/components/forms/formErrors'
import { useState } from 'react'
import { createFormControl, useForm } from 'react-hook-form'
import { type createPageCheck } from '../engine/answerErrors'

interface Options {
  /** The number of the current visit to a page (`useVisit`). */
  visit: number
  /** Returns the values with which the fields of the page start. */
  readValues: () => Record<string, unknown>
  findErrors: ReturnType<typeof createPageCheck>
}

/** The react-hook-form for the fields of the visible page. Each visit to a page gets new fields, without errors. */
export const usePageForm = ({ visit, readValues, findErrors }: Options) =>
  useForm({
    formControl: useFormControl(visit, readValues),
    // `findErrors` checks the answers, and not a yup schema.
    resolver: formResolver(undefined, findErrors),
    // `useErrorFocus` does it instead, since some errors belong to no field.
    shouldFocusError: false,
  })

/** The state behind the fields. `useForm` changes over to a new one as soon as it gets another `formControl`. */
const useFormControl = (visit: number, readValues: Options['readValues']) => {
  const create = () => ({ visit, ...createFormControl({ defaultValues: readValues() }) })
  const [current, setCurrent] = useState(create)
  if (current.visit === visit) return current.formControl
  const next = create()
  setCurrent(next)
  return next.formControl
}
