import { useRef, useState } from 'react'

/**
 * A React state for code that can't wait for the next render, such as a save or a second press. `rendered` is the value of the
 * current render. `read` returns the newest value, also if the component hasn't rendered since it was set.
 */
export const useReadableState = <Value>(createInitialValue: () => Value) => {
  const [rendered, setRendered] = useState(createInitialValue)
  const newest = useRef(rendered)
  return {
    rendered,
    read: () => newest.current,
    set: (value: Value) => {
      newest.current = value
      setRendered(() => value)
    },
  }
}
