import { set } from 'react-hook-form'
import { type Answers, type FormRules, kindOf, lacksRowQuestions, type Question } from './FormRules'

const answerEach = (questions: readonly Question[], answerOf: (question: Question) => unknown): Answers => {
  const answers: Answers = {}
  for (const question of questions) set(answers, question.key, answerOf(question))
  return answers
}

/** The answers that questions have before the person enters any. A list of rows starts with one row. */
export const defaultAnswers = (questions: readonly Question[], rules: FormRules): Answers =>
  answerEach(questions, question => {
    const { answerType } = kindOf(rules, question)
    if (answerType === 'options' || lacksRowQuestions(rules, question)) return []
    if (answerType === 'rows') return [defaultAnswers(rules.rowQuestions(question), rules)]
    return answerType === 'record' ? undefined : rules.defaultAnswer(question)
  })

/**
 * The answers in a row that the person adds to a list. Unlike the first row, it doesn't start with the defaults of its
 * questions: all fields are empty.
 */
export const newRow = (questions: readonly Question[], rules: FormRules): Answers =>
  answerEach(questions, question => {
    const { answerType } = kindOf(rules, question)
    if (answerType === 'rows') return [newRow(rules.rowQuestions(question), rules)]
    // Not [], which the rule "min" would refuse: an added row may stay without ticks.
    if (answerType === 'options') return undefined
    return ''
  })
