import { isRecord } from '@zelto/utils/values'
import { type FormRules, kindOf, type Question } from './FormRules'
import { toText } from './startingValues'

const saidIn = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    const said = value.map(saidIn).filter(each => each !== undefined)
    return said.length ? said : undefined
  }
  if (isRecord(value)) {
    const said = Object.entries(value)
      .map(([key, inner]) => [key, saidIn(inner)] as const)
      .filter(([, inner]) => inner !== undefined)
    return said.length ? Object.fromEntries(said) : undefined
  }
  const text = toText(value)
  if (typeof text !== 'string') return text ?? undefined
  return text.trim().replace(/^\+1(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3') || undefined
}

/**
 * What an answer says, in whichever words: the server keeps "3 " as 3, "true" as true, "555-555-0100" as "+15555550100",
 * and null or an empty list where nothing was answered. A box without a tick says as little as one that nobody has seen.
 */
export const comparable = <Of extends Question>(rules: FormRules<Of>, question: Of, answer: unknown) =>
  kindOf(rules, question).isTickBox && !answer ? undefined : saidIn(answer)
