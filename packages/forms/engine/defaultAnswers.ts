import { set } from 'react-hook-form'
import { type Answers, type FormRules, kindOf, lacksRowQuestions, type Question } from './FormRules'

const answerEach = (questions: readonly Question[], answerOf: (question: Question) => unknown): Answers => {
  const answers: Answers = {}
  for (const question of questions) set(answers, question.key, answerOf(question))
  return answers
}

/** The rows with which a list starts: one, or none if the server has left out its questions, since the row would have no fields. */
const firstRows = (
  list: Question,
  rules: FormRules,
  createRow: (questions: readonly Question[], rules: FormRules) => Answers,
) => (lacksRowQuestions(rules, list) ? [] : [createRow(rules.rowQuestions(list), rules)])

/** The answers that questions have before the person enters any. */
export const defaultAnswers = (questions: readonly Question[], rules: FormRules): Answers =>
  answerEach(questions, question => {
    const { answerType } = kindOf(rules, question)
    if (answerType === 'rows') return firstRows(question, rules, defaultAnswers)
    if (answerType === 'options') return []
    if (answerType === 'record') return undefined
    return rules.defaultAnswer(question)
  })

/**
 * The answers in a row that the person adds to a list. Unlike the first row, it doesn't start with the defaults of its
 * questions: all fields are empty.
 */
export const newRow = (questions: readonly Question[], rules: FormRules): Answers =>
  answerEach(questions, question => {
    const { answerType } = kindOf(rules, question)
    if (answerType === 'rows') return firstRows(question, rules, newRow)
    // Not [], which the rule "min" would refuse: an added row may stay without ticks.
    if (answerType === 'options') return undefined
    // Counts as no answer for every other type, also for a record.
    return ''
  })
