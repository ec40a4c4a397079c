import { useMemo, useState } from 'react'

/** A boolean and the functions that change it. */
export const useBool = (initial = false) => {
  const [value, setValue] = useState(initial)
  const operations = useMemo(
    () => ({
      toggle: () => setValue(current => !current),
      on: () => setValue(true),
      off: () => setValue(false),
    }),
    [],
  )
  return [value, operations] as const
}
