import { isRecord } from '@zelto/utils/values'
import { defaultAnswers } from './defaultAnswers'
import { toFieldValues } from './fieldValues'
import { type Answers, type FormDefinition, type FormRules, type Page } from './FormRules'

/** Puts answers over the defaults: in records field by field, in lists row by row. */
const mergeWithDefaults = (defaults: unknown, answers: unknown): unknown => {
  if (answers === undefined) return defaults

  // The server has null where there is no answer. A list, or a record of several questions, then shows its empty default
  // fields. A single field stays empty: the person may have emptied it, so its default must not return.
  if (answers === null && (Array.isArray(defaults) || isRecord(defaults))) return defaults

  // A list without any rows gets the default row again, so that there is something to fill in. Ticked options have no defaults
  // (`defaultAnswers`), so an option that the person has unticked doesn't return.
  if (Array.isArray(defaults) && Array.isArray(answers)) {
    const length = Math.max(defaults.length, answers.length)
    return Array.from({ length }, (_, index) => mergeWithDefaults(defaults[index], answers[index]))
  }

  if (!isRecord(defaults) || !isRecord(answers)) return answers
  const merged = { ...defaults }
  for (const [key, answer] of Object.entries(answers)) merged[key] = mergeWithDefaults(defaults[key], answer)
  return merged
}

/** The values with which the fields of a page start: the answers so far, and the defaults of questions without one. */
export const startingValues = (page: Page, answers: Answers, rules: FormRules) => {
  const sectionDefaults = (page.sections ?? []).map(({ questions }) => defaultAnswers(questions, rules))
  // If two sections ask about the same record, such as "father.age" and "father.job", the defaults of the later section replace
  // those of the earlier one. The server's forms are written for this rule. Answers aren't concerned: those to both are kept.
  const defaults: Answers = Object.assign({}, ...sectionDefaults)
  return toFieldValues(page, mergeWithDefaults(defaults, answers) as Answers, rules)
}

/** The same for a page of this form. */
export const pageStartingValues = ({ rules, pages }: FormDefinition, pageIndex: number, answers: Answers) =>
  startingValues(pages[pageIndex] ?? {}, answers, rules)
