// A reminder can open a second form for a reading while an earlier one is still open below it. What was typed at one meal must
// never be saved with the time of another. So the age of the earlier form decides what happens to its entries:
//
// - "current" (opened within the last hour): the second form continues with the same entries.
// - "unfinished" (opened within the last day, and it has a value): the second form begins empty. The person can finish the
//   earlier one once they have closed the second.
// - "expired" (all others): the second form begins empty. The earlier one closes when the person returns to the app. If they type
//   into it before that, `useReadingForm` begins a new reading in it.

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

export const isOverAnHourOld = ({ openedAt }: Entries) => openedAt <= Date.now() - HOUR_MS

const stateOf = (entries: Entries) => {
  if (!isOverAnHourOld(entries)) return 'current'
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

/**
 * Lets later forms of the same kind know that this one is open, and what it contains. Closes the form when the person returns to
 * the app after it has expired. When this form closes, the earlier ones below it close, too, unless a value would be lost.
 */
export const useOpenForm = (kind: Biomarker, entries: Entries) => {
  const close = useCloseScreen()
  // These forms contain nothing that would be lost: the entries of a "current" form continue in this one, and the others have no value.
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
