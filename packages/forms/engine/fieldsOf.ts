import { conditionsHold, questionsOf } from './conditions'
import { type FormRules, kindOf, type Page, type Question } from './FormRules'
import { type Values } from './startingValues'

/** All fields of a page, or those that it shows with these values. */
export const fieldsOf = <Of extends Question>(
  rules: FormRules<Of>,
  { sections = [] }: Page<Of>,
  values?: Values,
) =>
  sections
    .flatMap(questionsOf)
    .filter(({ showWhen }) => !values || conditionsHold(showWhen, values))
    .flatMap(question => [question.key, ...(kindOf(rules, question).companions?.(question.key) ?? [])])
