import { useRef, useState } from 'react'

/**
 * A React state for code that runs on between renders, such as a save. `rendered` is the value of the current render. `read`
 * returns the newest value, also if the component hasn't rendered since it was set.
 */
export const useReadableState = <Value extends object>(createInitialValue: () => Value) => {
  const [rendered, setRendered] = useState(createInitialValue)
  const newest = useRef(rendered)
  return {
    rendered,
    read: () => newest.current,
    set: (value: Value) => {
      newest.current = value
      setRendered(value)
    },
  }
}
