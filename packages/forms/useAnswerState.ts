import { isDeepEqual } from '@zelto/utils/values'
import { useRef } from 'react'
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
import { useReadableState } from './useReadableState'

/** Access to the fields of the visible page, which react-hook-form provides. */
export type Fields = Pick<UseFormReturn, 'getValues' | 'reset'>

/** For a host that stores on the device what the server doesn't have yet. */
export interface DraftProps {
  /** The draft that was stored last. */
  draft?: FormDraft
  /** Called when there is a new draft to store. `readDraft` returns it. It is empty once the server has all answers. */
  onChange?: (readDraft: () => FormDraft) => void
}

/**
 * Holds the answers of a form. What the person types on the visible page is only in its fields until they leave or submit the
 * page, so that a key press doesn't render the whole form. `read` returns the state with these values.
 */
export const useAnswerState = (form: FormDefinition, serverAnswers: Answers, draftProps: DraftProps) => {
  const { draft, onChange } = draftProps
  const state = useReadableState(() => openForm(form, serverAnswers, draft))
  const visiblePage = useRef<{ pageIndex: number; fields: Fields }>(undefined)

  const read = () => {
    if (!visiblePage.current) return state.read()
    const { pageIndex, fields } = visiblePage.current
    return storeTypedValues(form, state.read(), pageIndex, fields.getValues())
  }

  const notifyHost = () => onChange?.(() => createDraft(form, read()))

  return {
    /** The answers of all submitted pages. They decide which pages are shown. */
    submitted: state.rendered.submitted,
    read,
    /** Gives the host a new draft. Call it when the person has changed a field. */
    notifyHost,

    /** Call it when the fields of a page are mounted. Returns the function to call when they are unmounted. */
    connectFields: (pageIndex: number, fields: Fields) => {
      visiblePage.current = { pageIndex, fields }
      return () => {
        // Whatever was typed and not submitted would be lost with the fields.
        state.set(read())
        visiblePage.current = undefined
      }
    },

    /** Submits a page within the form. `savePage` has to follow: it has the answers sent, and gives the host a new draft. */
    submitPage: (pageIndex: number, values: Answers) =>
      state.set(submitPage(form, state.read(), pageIndex, values)),

    /**
     * Merges the server's answers into the state, gives the host a new draft, and returns the new state. `merge` gets the current
     * state, including what was typed on the visible page until now. The fields of that page change only if the merge has changed
     * their values.
     */
    mergeState: (merge: (current: AnswerState) => AnswerState) => {
      const previousState = read()
      const mergedState = merge(previousState)
      state.set(mergedState)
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
