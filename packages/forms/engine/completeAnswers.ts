import { isRecord } from '@zelto/utils/values'
import { type Answers } from './FormRules'

/** The keys that lead into this record, as they are within it: "father.age" becomes "age". */
const keysWithin = (record: string, questionKeys: readonly string[]) =>
  questionKeys.filter(key => key.startsWith(`${record}.`)).map(key => key.slice(record.length + 1))

/**
 * The server may leave out answers that haven't changed. This function adds them from the `previous` answers.
 *
 * Some answers are records themselves. A record with the answers to several questions, such as "father.age" and "father.job",
 * is completed in the same way. A record that answers a single question, such as a doctor, stays as the server has sent it.
 * Otherwise a new doctor without a fax number would get that of the previous one.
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
    const isGroup = innerKeys.length > 0 && isRecord(answer) && isRecord(previousAnswer)
    return isGroup ? completeAnswers(answer, previousAnswer, innerKeys) : answer
  }
  const fields = Object.keys({ ...previous, ...answers })
  return Object.fromEntries(fields.map(field => [field, complete(field)]))
}
