import { isDeepEqual } from '@zelto/utils/values'
import { useRef, useState } from 'react'
import { type UseFormReturn } from 'react-hook-form'
import {
  type AnswerState,
  draftOf,
  type FormDraft,
  keepTyped,
  submitPage,
  valuesOn,
} from './engine/answerState'
import { type FormDefinition } from './engine/FormRules'
import { openForm } from './engine/saving'
import { type Values } from './engine/startingValues'

/** The fields of a page. Their values are those of `valuesOn`: all answers of the form, and what is typed on the page. */
export type Fields = Pick<UseFormReturn, 'getValues' | 'reset'>

/** For a host that keeps what the server doesn't have yet. */
export interface DraftProps {
  /** What `readDraft` gave when the form was last open. */
  draft?: FormDraft
  /** Called after each change. `readDraft` gives an empty record once the server has everything. */
  onChange?: (readDraft: () => FormDraft) => void
}

/**
 * Holds the answers of a form. What is typed on the page on show stands only in its fields, so that a key doesn't draw the
 * whole form again. All else is in `latest`.
 */
export const useAnswerState = (form: FormDefinition, stored: Values, { draft, onChange }: DraftProps) => {
  const [opened] = useState(() => openForm(form, stored, draft))
  const latest = useRef(opened)
  const onShow = useRef<{ place: number; fields: Fields }>(undefined)
  // The submitted answers decide which pages there are, so their change has to draw the form again.
  const [submitted, setSubmitted] = useState(opened.submitted)

  const setState = (next: AnswerState) => {
    latest.current = next
    setSubmitted(next.submitted)
  }

  /** Gives all answers, with what stands in the fields by now. */
  const read = () => {
    if (!onShow.current) return latest.current
    const { place, fields } = onShow.current
    return keepTyped(form, latest.current, place, fields.getValues())
  }

  const tellChange = () => onChange?.(() => draftOf(form, read()))

  return {
    submitted,
    read,
    tellChange,

    /** Has to be called when the fields of a page are shown. Gives what has to be called when they go away. */
    connect: (place: number, fields: Fields) => {
      onShow.current = { place, fields }
      return () => {
        latest.current = read()
        onShow.current = undefined
      }
    },

    /** Takes over what a person submits. */
    submit: (place: number, values: Values) => setState(submitPage(form, latest.current, place, values)),

    /** Takes over answers that were merged with those of the server, and shows them in the fields. */
    showMerged: (merged: AnswerState) => {
      const before = read()
      setState(merged)
      if (onShow.current) {
        const { place, fields } = onShow.current
        const values = valuesOn(form, merged, place)
        if (!isDeepEqual(values, valuesOn(form, before, place))) fields.reset(values)
      }
      tellChange()
    },
  }
}
