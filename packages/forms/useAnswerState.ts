import { isSame } from '@zelto/utils/values'
import { useRef, useState } from 'react'
import { type UseFormReturn } from 'react-hook-form'
import { type AnswerState, type FormDraft, keepTyped, submitPage, valuesOn } from './engine/answerState'
import { createDraft } from './engine/createDraft'
import { type Answers, type FormDefinition } from './engine/FormRules'
import { openForm } from './engine/saving'

/** The fields of the visible page, as react-hook-form gives access to them. */
export type Fields = Pick<UseFormReturn, 'getValues' | 'reset'>

/** For a host that stores on the device what the server doesn't have yet. */
export interface DraftProps {
  /** The draft that was stored last. */
  draft?: FormDraft
  /** Called after each change. `readDraft` makes the draft to store, which is empty once the server has all answers. */
  onChange?: (readDraft: () => FormDraft) => void
}

/**
 * Holds the answers of a form. What is typed on the visible page stands only in its fields until somebody calls `read`, so that a key
 * press doesn't render the whole form.
 */
export const useAnswerState = (form: FormDefinition, serverAnswers: Answers, draftProps: DraftProps) => {
  const { draft, onChange } = draftProps
  const [initialState] = useState(() => openForm(form, serverAnswers, draft))
  const state = useRef(initialState)
  const visiblePage = useRef<{ pageIndex: number; fields: Fields }>(undefined)
  // The submitted answers decide which pages the form has, so a change of them has to render it.
  const [submitted, setSubmitted] = useState(initialState.submitted)

  const setState = (newState: AnswerState) => {
    state.current = newState
    setSubmitted(newState.submitted)
  }

  /** Gives the current state, with what stands in the fields of the visible page. */
  const read = () => {
    if (!visiblePage.current) return state.current
    const { pageIndex, fields } = visiblePage.current
    return keepTyped(form, state.current, pageIndex, fields.getValues())
  }

  const notifyHost = () => onChange?.(() => createDraft(form, read()))

  return {
    submitted,
    read,
    notifyHost,

    /** Has to be called when the fields of a page are mounted. Returns the function to call when they are unmounted. */
    connectFields: (pageIndex: number, fields: Fields) => {
      visiblePage.current = { pageIndex, fields }
      return () => {
        // What was typed since the last submit would go away with the fields.
        state.current = read()
        visiblePage.current = undefined
      }
    },

    submitPage: (pageIndex: number, values: Answers) =>
      setState(submitPage(form, state.current, pageIndex, values)),

    /** Replaces the state by one that was merged with the server's answers, and updates the fields if their values have changed. */
    replaceState: (mergedState: AnswerState) => {
      const previousState = read()
      setState(mergedState)
      if (visiblePage.current) {
        const { pageIndex, fields } = visiblePage.current
        const values = valuesOn(form, mergedState, pageIndex)
        if (!isSame(values, valuesOn(form, previousState, pageIndex))) fields.reset(values)
      }
      notifyHost()
    },
  }
}
