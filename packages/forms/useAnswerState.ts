import { isDeepEqual } from '@zelto/utils/values'
import { useRef, useState } from 'react'
import { type UseFormReturn } from 'react-hook-form'
import {
  type AnswerState,
  type FormDraft,
  pageValues,
  storeTypedValues,
  submitPage,
} from './engine/answerState'
import { createDraft } from './engine/createDraft'
import { type Answers, type FormDefinition } from './engine/FormRules'
import { openForm } from './engine/saving'

/** Access to the fields of the visible page, which react-hook-form provides. */
export type Fields = Pick<UseFormReturn, 'getValues' | 'reset'>

/** For a host that stores on the device what the server doesn't have yet. */
export interface DraftProps {
  /** The draft that was stored last. */
  draft?: FormDraft
  /** Called after each change. `readDraft` makes the draft to store, which is empty once the server has all answers. */
  onChange?: (readDraft: () => FormDraft) => void
}

/**
 * Holds the answers of a form. Only the fields of the visible page know what is typed there, so that a key press doesn't render
 * the whole form. `read` adds their values to the state.
 */
export const useAnswerState = (form: FormDefinition, serverAnswers: Answers, draftProps: DraftProps) => {
  const { draft, onChange } = draftProps
  const [initialState] = useState(() => openForm(form, serverAnswers, draft))
  const state = useRef(initialState)
  const visiblePage = useRef<{ pageIndex: number; fields: Fields }>(undefined)
  // The submitted answers decide which pages are shown. So they are a React state as well, which renders the form when they
  // change.
  const [submitted, setSubmitted] = useState(initialState.submitted)

  const setState = (newState: AnswerState) => {
    state.current = newState
    setSubmitted(newState.submitted)
  }

  /** Returns the current state, including what was typed on the visible page. */
  const read = () => {
    if (!visiblePage.current) return state.current
    const { pageIndex, fields } = visiblePage.current
    return storeTypedValues(form, state.current, pageIndex, fields.getValues())
  }

  const notifyHost = () => onChange?.(() => createDraft(form, read()))

  return {
    submitted,
    read,
    notifyHost,

    /** Call it when the fields of a page are mounted. Returns the function to call when they are unmounted. */
    connectFields: (pageIndex: number, fields: Fields) => {
      visiblePage.current = { pageIndex, fields }
      return () => {
        // Whatever was typed and not submitted would be lost with the fields.
        state.current = read()
        visiblePage.current = undefined
      }
    },

    submitPage: (pageIndex: number, values: Answers) =>
      setState(submitPage(form, state.current, pageIndex, values)),

    /**
     * Merges the server's answers into the state, and returns the new one. `merge` gets the current state, including what was
     * typed on the visible page until now. The fields of that page change only if the merge has changed their values.
     */
    mergeState: (merge: (current: AnswerState) => AnswerState) => {
      const previousState = read()
      const mergedState = merge(previousState)
      setState(mergedState)
      if (visiblePage.current) {
        const { pageIndex, fields } = visiblePage.current
        const values = pageValues(form, mergedState, pageIndex)
        if (!isDeepEqual(values, pageValues(form, previousState, pageIndex))) fields.reset(values)
      }
      notifyHost()
      return mergedState
    },
  }
}
