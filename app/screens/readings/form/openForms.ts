import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { isEmpty } from '@zelto/utils/values'
import { useEffect, useState } from 'react'
import { useComeback } from '../../today/useComeback'

// Each reminder opens a form, also above one that was left open. What is typed in the morning must never be stored with the
// time of another meal, nor the other way round.

interface Entries {
  openedAt: number
  date?: Date
  measurementTime?: string
}

interface Form {
  kind: Biomarker
  entries: Entries
  close: () => void
}

const HOUR_MS = 60 * 60_000

const isFresh = ({ openedAt }: Entries) => openedAt > Date.now() - HOUR_MS

/** Whether anything was entered but the time and the type. */
const hasValue = ({ openedAt: _openedAt, date: _date, measurementTime: _type, ...values }: Entries) =>
  !Object.values(values).every(isEmpty)

/** A form counts for an hour, and for a day if it has a value. */
export const isOver = (entries: Entries) =>
  !isFresh(entries) && (!hasValue(entries) || isOverADayAgo(entries.openedAt))

const openForms = new Set<Form>()

const formsOf = (kind: Biomarker) => [...openForms].filter(form => form.kind === kind)

/** Whether a new form begins without what was entered before. After an hour that stays in its own form, if that is open. */
export const beginsEmpty = (kind: Biomarker, earlier: Entries) =>
  isOver(earlier) || (!isFresh(earlier) && formsOf(kind).length > 0)

/** Closes a form that is over at the return to the app. Whatever closes a form also closes those that it has taken over. */
export const useOpenForm = (kind: Biomarker, entries: Entries) => {
  const close = useCloseScreen()
  const [below] = useState(() =>
    formsOf(kind).filter(form => isFresh(form.entries) || !hasValue(form.entries)),
  )
  useEffect(() => {
    const form = { kind, entries, close }
    openForms.add(form)
    return () => void openForms.delete(form)
  })
  useDismissed(() => {
    for (const form of below) form.close()
  })
  useComeback(() => {
    if (isOver(entries)) close()
  })
}
