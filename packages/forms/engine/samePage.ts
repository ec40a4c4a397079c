import { get } from 'react-hook-form'
import { isSameAnswer } from './compareAnswers'
import { type Answers, type FormDefinition, type Question } from './FormRules'
import { visibleQuestions } from './pageQuestions'

/** Whether two records have the same answers to these questions. */
export const hasSameAnswers = (
  { rules }: FormDefinition,
  questions: readonly Question[],
  first: Answers,
  second: Answers,
) =>
  questions.every(question =>
    isSameAnswer(rules, question, get(first, question.key), get(second, question.key)),
  )

/** Whether a page looks the same with either of two records: the same questions are shown, with the same answers. */
export const isSamePage = (form: FormDefinition, pageIndex: number, first: Answers, second: Answers) =>
  [first, second].every(answers =>
    hasSameAnswers(form, visibleQuestions(form, pageIndex, answers), first, second),
  )
