import { startTransition, useEffect, useState } from 'react'

// About what is seen of an open pane, and what a slow phone adds without a pause.
const FIRST = 12
const MORE = 40

/** Of a long list the first rows appear at once. The others follow while the person does nothing. */
export const useRowsInSteps = <Row>(rows: readonly Row[]): readonly Row[] => {
  const [shown, show] = useState({ rows, count: FIRST })
  const count = shown.rows === rows ? shown.count : FIRST
  useEffect(() => {
    if (count < rows.length) startTransition(() => show({ rows, count: count + MORE }))
  }, [rows, count])
  return rows.slice(0, count)
}
