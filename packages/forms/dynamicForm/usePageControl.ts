import { useState } from 'react'
import { createFormControl } from 'react-hook-form'

/**
 * Creates the state of react-hook-form for the fields of a page, anew for each `visit` to a page. `readValues` gives the values
 * with which they start. `useForm` changes over to the new state as soon as it gets another `formControl`.
 */
export const usePageControl = (visit: number, readValues: () => Record<string, unknown>) => {
  const create = () => ({ visit, ...createFormControl({ defaultValues: readValues() }) })
  const [current, setCurrent] = useState(create)
  if (current.visit === visit) return current.formControl
  const next = create()
  setCurrent(next)
  return next.formControl
}
