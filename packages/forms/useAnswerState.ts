import { isEmpty, isSame } from '@zelto/utils/values'
import { useRef, useState } from 'react'
import { type UseFormReturn } from 'react-hook-form'
import {
  type AnswerState,
  type FormDraft,
  keepTyped,
  looksSame,
  submitPage,
  valuesOn,
} from './engine/answerState'
import { type FormDefinition } from './engine/FormRules'
import { openForm } from './engine/saving'
import { type Values } from './engine/startingValues'

/** The fields of a page. */
export type Fields = Pick<UseFormReturn, 'getValues' | 'reset'>

/**
 * Holds the answers of a form. Until a page is left or submitted, what is typed on it stands only in its fields. All else is in
 * `latest`.
 */
export const useAnswerState = (form: FormDefinition, stored: Values, draft?: FormDraft) => {
  const [opened] = useState(() => openForm(form, stored, draft))
  // Not in a state of React: what is typed on a page must not draw the whole form at each key.
  const latest = useRef(opened)
  const onShow = useRef<{ place: number; fields: Fields }>(undefined)
  // A copy of those in `latest`. They decide which pages there are, so their change has to draw the form again.
  const [submitted, setSubmitted] = useState(opened.submitted)
  const [changesElsewhere, setChangesElsewhere] = useState(0)

  const setState = (next: AnswerState) => {
    latest.current = next
    setSubmitted(next.submitted)
  }

  /** Gives the state with what stands in the fields by now. */
  const read = () => {
    if (!onShow.current) return latest.current
    const { place, fields } = onShow.current
    return keepTyped(form, latest.current, place, fields.getValues())
  }

  /** Whether anything was typed on a page since it was submitted. */
  const hasTyped = (place: number) => !isEmpty(read().typed[place])

  return {
    read,
    /** The answers of all submitted pages. */
    submitted,
    /** How often a page on show has got other answers from another device. */
    changesElsewhere,
    valuesOn: (place: number) => valuesOn(form, latest.current, place),
    hasTyped,

    /** Has to be called when a page is shown. Gives what has to be called when it goes away. */
    connect: (place: number, fields: Fields) => {
      onShow.current = { place, fields }
      return () => {
        latest.current = read()
        onShow.current = undefined
      }
    },

    /** Takes over what a person submits. The fields keep their values. */
    submit: (place: number, values: Values) => {
      // A page with new answers starts afresh: none of its fields counts as touched.
      if (hasTyped(place)) onShow.current?.fields.reset(undefined, { keepValues: true })
      setState(submitPage(form, latest.current, place, values))
    },

    /** Takes over a state in which the server has taken part. Answers that are new in it are on show at once. */
    update: (next: AnswerState) => {
      const last = read()
      setState(next)
      if (!onShow.current) return
      const { place, fields } = onShow.current
      const seen = valuesOn(form, last, place)
      const values = valuesOn(form, next, place)
      // These have the answers of the other pages, too. A submit hands them on, so they must not be outdated either.
      if (!isSame(seen, values)) fields.reset(values)
      if (!looksSame(form, place, seen, values)) setChangesElsewhere(count => count + 1)
    },
  }
}
