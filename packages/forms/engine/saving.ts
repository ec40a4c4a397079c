// What a form does when it hears from the server: when it opens, and before and after each save. Other devices may have
// stored answers to the same form since. `AnswerState` says what a form knows of its answers.

import { cloneDeep, isEmpty, isRecord } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type AnswerState, type FormDraft, keepTyped, looksSame, valuesOn } from './answerState'
import { questionsOf } from './conditions'
import { type FormDefinition } from './FormRules'
import { mergeAnswers } from './mergeAnswers'
import { questionsOn } from './questionsOn'
import { fieldValues, type Values } from './startingValues'

/**
 * The server may leave out answers of which it has no news. They are as they were. `asked` has the keys of all questions, and
 * `path` leads to the record, such as "father.".
 */
const fillGaps = (base: any, stored: any, asked: readonly string[], path = ''): any => {
  if (stored === undefined) return base
  // A doctor is one answer: a field that the new one lacks must not come from the one before.
  const hasAnswers = !path || asked.some(key => key.startsWith(path))
  if (!hasAnswers || !isRecord(base) || !isRecord(stored)) return stored
  const names = Object.keys({ ...base, ...stored })
  return Object.fromEntries(
    names.map(name => [name, fillGaps(base[name], stored[name], asked, `${path}${name}.`)]),
  )
}

/** Merges what the server has now (`stored`) into all answers, also into those that were only typed. */
export const mergeStored = (form: FormDefinition, state: AnswerState, stored: Values): AnswerState => {
  const { base, sent, submitted, typed } = state
  const places = [...form.pages.keys()]
  const asked = places.flatMap(place => questionsOn(form, place).map(({ key }) => key))
  const theirs: Values = fillGaps(base, stored, asked)
  /** Merges the answers to the pages at these places. */
  const merge = (mine: Values, places: readonly number[]) => {
    // A question is shown only while its page is, so it gets the conditions of the page, too.
    const questions = places.flatMap(place =>
      questionsOf({ showWhen: form.pages[place]?.showWhen, questions: questionsOn(form, place) }),
    )
    return mergeAnswers(form.rules, questions, { base, mine, theirs, sent: sent && [sent] })
  }
  let merged: AnswerState = { base: theirs, submitted: merge(submitted, places), typed: {} }
  for (const place of places.filter(each => !isEmpty(typed[each]))) {
    // Together with the submitted answers of the page: a typed row belongs to the "Yes" above it.
    const values = merge(valuesOn(form, state, place), [place])
    merged = keepTyped(form, merged, place, fieldValues(form.pages[place]!, values, form.rules))
  }
  return merged
}

/** Begins with what the server has now (`stored`), and with the draft, which may be older. */
export const openForm = (form: FormDefinition, stored: Values, draft: FormDraft = {}): AnswerState => {
  const opened = { base: stored, submitted: stored, typed: {} }
  return isEmpty(draft) ? opened : mergeStored(form, { ...opened, ...draft }, stored)
}

/**
 * Begins a save. `place` is that of the page whose button was pressed, `stored` what the server has now. `sent` of the new
 * state is what has to be sent.
 *
 * Nobody sends what they haven't seen. So there is no `sent` if answers of another device make this page look different: its
 * answers count as typed until the button is pressed again.
 */
export const beginSave = (
  form: FormDefinition,
  state: AnswerState,
  place: number,
  stored: Values,
): AnswerState => {
  const merged = mergeStored(form, state, stored)
  const values = valuesOn(form, merged, place)
  if (looksSame(form, place, valuesOn(form, state, place), values))
    return { ...merged, sent: merged.submitted }

  const submitted = cloneDeep(merged.submitted)
  for (const { key } of questionsOn(form, place)) set(submitted, key, get(merged.base, key))
  return keepTyped(form, { ...merged, submitted }, place, values)
}

/**
 * Ends a save that has arrived. `sent` is what was sent, `stored` what the server has now, as far as it says so. The person
 * may have gone on typing meanwhile.
 */
export const endSave = (
  form: FormDefinition,
  state: AnswerState,
  sent: Values,
  stored: Values = {},
): AnswerState => {
  // The server may store an answer in other words, such as 47 for "4 7". No other device has changed it then, so it must not
  // replace what was typed meanwhile. That is why the submitted answers get the words of the server first, by themselves.
  const sentAsStored = Object.fromEntries(Object.entries(stored).filter(([name]) => !isEmpty(sent[name])))
  const saved = mergeStored(form, { base: sent, submitted: state.submitted, typed: {} }, sentAsStored)

  // All other differences do come from other devices, also where an answer was sent empty and isn't empty there.
  return mergeStored(form, { ...saved, typed: state.typed }, stored)
}
