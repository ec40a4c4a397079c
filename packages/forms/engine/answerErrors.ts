import { get } from 'react-hook-form'
import { type CheckOptions, createAnswerCheck } from './answerCheck'
import { conditionsHold, questionsOf } from './conditions'
import {
  type Answers,
  type FormRules,
  kindOf,
  type Page,
  type Question,
  type ValidationTexts,
} from './FormRules'
import { type AnswerCheck } from './ruleChecks'

/** Error texts by the paths of their fields, in the order of the questions. */
export type AnswerErrors = Record<string, string>

/** The path at which react-hook-form has the error of a list as a whole, beside the errors of its rows. */
export const listErrorPath = (list: string) => `${list}.root`

/** What it takes to check the answer to a question. Prepared once for a page, since answers are checked at each key press. */
interface QuestionCheck {
  key: string
  /** The answer is only checked while these conditions hold. */
  conditions: Question['showWhen']
  findError: AnswerCheck
  /** For a question whose answer is a list of rows: the checks for the questions in each row. */
  rowChecks?: QuestionCheck[]
}

/**
 * The questions in each row of a list. In a schema, their conditions name a question of the row by its path in the form, such as
 * "surgeries.name". Here it's "name", since each row is checked on its own.
 *
 * A row always shows all its questions. Their conditions only decide whether an answer is checked. A condition on a question
 * outside of the list never holds, so it would keep the answer from being checked at all.
 */
const questionsInRows = (rules: FormRules, list: Question): Question[] =>
  rules.rowQuestions(list).map((question: Question) => ({
    ...question,
    showWhen: question.showWhen?.map(condition => ({ ...condition, key: condition.key.split('.').at(-1)! })),
  }))

const createQuestionChecks = (questions: readonly Question[], options: CheckOptions): QuestionCheck[] =>
  questions.map(question => ({
    key: question.key,
    conditions: question.showWhen,
    findError: createAnswerCheck(question, options),
    rowChecks:
      kindOf(options.rules, question).answerType === 'rows'
        ? createQuestionChecks(questionsInRows(options.rules, question), options)
        : undefined,
  }))

/** Finds the errors in answers, and in the rows of lists among them. `parentPath` is "" for a page, and "surgeries.0." for a row. */
const findErrors = (
  checks: readonly QuestionCheck[],
  answers: Answers,
  parentPath: string,
): [path: string, error: string][] =>
  checks
    .filter(({ conditions }) => conditionsHold(conditions, answers))
    .flatMap(({ key, findError, rowChecks }) => {
      const path = parentPath + key
      const answer: unknown = get(answers, key)
      const error = findError(answer)
      if (!rowChecks) return error === undefined ? [] : [[path, error]]

      const rows: unknown[] = Array.isArray(answer) ? answer : []
      const rowErrors = rows.flatMap((row, index) => findErrors(rowChecks, row ?? {}, `${path}.${index}.`))
      return error === undefined ? rowErrors : [[listErrorPath(path), error], ...rowErrors]
    })

/** Makes the function that finds the errors on a page. Questions that aren't shown have none. */
export const createPageCheck = ({ sections = [] }: Page, rules: FormRules, texts: ValidationTexts) => {
  const checks = createQuestionChecks(sections.flatMap(questionsOf), { rules, texts })
  return (answers: Answers): AnswerErrors => Object.fromEntries(findErrors(checks, answers, ''))
}
