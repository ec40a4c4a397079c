import { isRecord } from '@zelto/utils/values'
import { type Answers } from './FormRules'

/** The keys that lead into this record, as they are within it: "father.age" becomes "age". */
const keysWithin = (record: string, questionKeys: readonly string[]) =>
  questionKeys.filter(key => key.startsWith(`${record}.`)).map(key => key.slice(record.length + 1))

/**
 * Adds the answers that the server has left out: they haven't changed, and are still as in `previous`.
 *
 * A record with the answers to several questions, such as "father.age" and "father.job", is completed in the same way. Any other record is
 * a single answer, and stays as the server has sent it. Another doctor would otherwise get the fax number of the previous one.
 */
export const completeAnswers = (
  answers: Answers,
  previous: Answers,
  questionKeys: readonly string[],
): Answers => {
  const complete = (field: string): unknown => {
    const answer: unknown = answers[field]
    const previousAnswer: unknown = previous[field]
    if (answer === undefined) return previousAnswer
    const innerKeys = keysWithin(field, questionKeys)
    const hasSeveralAnswers = innerKeys.length > 0 && isRecord(answer) && isRecord(previousAnswer)
    return hasSeveralAnswers ? completeAnswers(answer, previousAnswer, innerKeys) : answer
  }
  const fields = Object.keys({ ...previous, ...answers })
  return Object.fromEntries(fields.map(field => [field, complete(field)]))
}
