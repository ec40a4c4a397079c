import { conditionsHold, questionsOf } from './conditions'
import { type Answers, type FormDefinition, kindOf, type Question } from './FormRules'

/** All questions of a page. The extra fields of a question, such as those of a file, count as questions, too. */
export const pageQuestions = ({ rules, pages }: FormDefinition, pageIndex: number): Question[] =>
  (pages[pageIndex]?.sections ?? []).flatMap(questionsOf).flatMap(question => {
    const extraKeys = kindOf(rules, question).extraFields?.(question.key) ?? []
    const extraQuestions = extraKeys.map(key => ({ key, type: 'extra field', showWhen: question.showWhen }))
    return [question, ...extraQuestions]
  })

/** The questions that a page shows with these answers. */
export const visibleQuestions = (form: FormDefinition, pageIndex: number, answers: Answers) =>
  pageQuestions(form, pageIndex).filter(({ showWhen }) => conditionsHold(showWhen, answers))

/** All questions of a page, each with the conditions of the page in addition: while the page is hidden, so are they. */
export const questionsWithPageConditions = (form: FormDefinition, pageIndex: number) =>
  questionsOf({ showWhen: form.pages[pageIndex]?.showWhen, questions: pageQuestions(form, pageIndex) })
