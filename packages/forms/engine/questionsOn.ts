import { conditionsHold, questionsOf } from './conditions'
import { type FormDefinition, kindOf, type Question } from './FormRules'
import { type Values } from './startingValues'

/** All that a page asks. Further fields of a question, such as those of a file, count as questions, too. */
export const questionsOn = ({ rules, pages }: FormDefinition, place: number): Question[] =>
  (pages[place]?.sections ?? []).flatMap(questionsOf).flatMap(question => {
    const companions = kindOf(rules, question).companions?.(question.key) ?? []
    return [question, ...companions.map(key => ({ key, type: 'companion', showWhen: question.showWhen }))]
  })

/** The questions that a page shows with these answers. */
export const questionsShownOn = (form: FormDefinition, place: number, answers: Values) =>
  questionsOn(form, place).filter(({ showWhen }) => conditionsHold(showWhen, answers))
