/*
 * Holds a text in state, with setters that stay the same until `initial` changes, which alters
 * only what `reset` restores, not the text.
 */
import { useMemo, useState } from 'react'

/** A text and the functions that change it. */
export const useString = (initial = '') => {
  const [text, setText] = useState(initial)
  const operations = useMemo(
    () => ({
      empty: () => setText(''),
      onChange: (event: { target: { value: string } }) => setText(event.target.value),
      reset: () => setText(initial),
      update: (next: string) => setText(next),
    }),
    [initial],
  )
  return [text, operations] as const
}
