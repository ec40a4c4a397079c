import { conditionsHold, questionsOf } from './conditions'
import { type FormRules, kindOf, type Page, type Question } from './FormRules'
import { type Values } from './startingValues'

/** All that a page asks, also by fields that belong to another question. */
export const askedOn = <Of extends Question>(rules: FormRules<Of>, { sections = [] }: Page<Of>) =>
  sections.flatMap(questionsOf).flatMap(question => [
    question,
    ...(kindOf(rules, question).companions?.(question.key) ?? []).map((key): Question => ({
      key,
      type: 'companion',
      showWhen: question.showWhen,
    })),
  ]) as Of[]

/** All fields of a page, or those that it shows with these values. */
export const fieldsOf = <Of extends Question>(rules: FormRules<Of>, page: Page<Of>, values?: Values) =>
  askedOn(rules, page)
    .filter(({ showWhen }) => !values || conditionsHold(showWhen, values))
    .map(({ key }) => key)
