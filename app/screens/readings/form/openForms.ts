// A reminder opens the form for a reading, even if the person has left an earlier form of that kind open. What they typed at
// one meal must never be saved with the time of another. So the age of a form decides what happens to its entries:
//
// | state        | the form was opened                     | another form of its kind that opens above it begins |
// | ------------ | --------------------------------------- | --------------------------------------------------- |
// | "current"    | within the last hour                    | with the same entries                               |
// | "unfinished" | within the last day, and it has a value | empty                                               |
// | "expired"    | earlier                                 | empty                                               |
//
// When the upper form closes, those below it close, too, except for one with a value that the upper form doesn't have. An
// expired form closes when the person returns to the app. If they go on typing before that, it counts as a new reading.

import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { isEmpty } from '@zelto/utils/values'
import { useEffect, useState } from 'react'
import { useComeback } from '../../today/useComeback'

/** What was entered into a form: values such as the glucose, and the three fields that every form may have. */
interface Entries {
  openedAt: number
  date?: Date
  measurementTime?: string
}

interface OpenForm {
  kind: Biomarker
  entries: Entries
  close: () => void
}

const HOUR_MS = 60 * 60_000

/** Whether a value was entered. The time and the type of a reading don't count. */
export const hasValue = ({ openedAt: _openedAt, date: _date, measurementTime: _type, ...values }: Entries) =>
  !Object.values(values).every(isEmpty)

const stateOf = (entries: Entries) => {
  if (entries.openedAt > Date.now() - HOUR_MS) return 'current'
  return hasValue(entries) && !isOverADayAgo(entries.openedAt) ? 'unfinished' : 'expired'
}

export const isExpired = (entries: Entries) => stateOf(entries) === 'expired'

const openForms = new Set<OpenForm>()

const openFormsOf = (kind: Biomarker) => [...openForms].filter(form => form.kind === kind)

/** Whether a new form has to begin empty, and not with the entries of an earlier one (`draft`). */
export const isDraftOutdated = (kind: Biomarker, draft: Entries) => {
  const state = stateOf(draft)
  // If an unfinished form is still open, the person can finish the entries there. Otherwise the new form has to offer them.
  return state === 'expired' || (state === 'unfinished' && openFormsOf(kind).length > 0)
}

/** Closes the surrounding form once it is expired. When it closes, also closes forms of the same kind below it. */
export const useOpenForm = (kind: Biomarker, entries: Entries) => {
  const close = useCloseScreen()
  // This form has begun with the entries of a current one, so closing that loses nothing. Neither does closing a form without
  // a value.
  const [formsToCloseWithThis] = useState(() =>
    openFormsOf(kind).filter(form => stateOf(form.entries) === 'current' || !hasValue(form.entries)),
  )
  // After each render, so that other forms see the latest entries.
  useEffect(() => {
    const form = { kind, entries, close }
    openForms.add(form)
    return () => void openForms.delete(form)
  })
  useDismissed(() => {
    for (const form of formsToCloseWithThis) form.close()
  })
  useComeback(() => {
    if (isExpired(entries)) close()
  })
}
