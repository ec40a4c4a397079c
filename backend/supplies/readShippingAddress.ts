import type { Address } from '../enrollment/enteredAddress'

/** An answered question, or a group of them. */
interface AnsweredItem {
  linkId: { value: string }
  item?: AnsweredItem[]
  /** The key of the value is its type, such as "boolean". */
  answer?: { value: Record<string, { value: unknown }> }[]
}

/** Lists the answers of a questionnaire, also those within groups. */
const listAnswers = (items: AnsweredItem[] = []): [linkId: string, answer: unknown][] =>
  items.flatMap(({ linkId, item, answer }) =>
    item ? listAnswers(item) : [[linkId.value, Object.values(answer?.[0]?.value ?? {})[0]?.value]],
  )

/** Reads the address from the answered starter kit questionnaire, and whether future orders should go there, too. */
export const readShippingAddress = (fhirJson: string): { address: Address; isMain: boolean } => {
  const questionnaire = JSON.parse(fhirJson) as { item?: AnsweredItem[] }
  const answers = Object.fromEntries(listAnswers(questionnaire.item))
  const textOf = (field: string) => (answers[`shippingAddress.${field}`] as string | undefined) ?? null
  return {
    address: {
      street1: textOf('street'),
      street2: textOf('aptUnit'),
      city: textOf('city'),
      state: textOf('state'),
      zip: textOf('zip'),
    },
    isMain: !!answers['shippingAddress.isMain'],
  }
}
