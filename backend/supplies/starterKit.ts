import type { FhirQuestionnaire } from '@zelto/wire/questionnaire'
import type { Address } from '../enrollment/enteredAddress'
import type { Person } from '../people'

const item = (linkId: string, type: string, children?: object[]) => ({
  linkId: { value: linkId },
  type: { value: type },
  item: children,
})

/** The questions about the starter kit, in the format of FHIR, a standard for medical data. */
const QUESTIONNAIRE = {
  id: { value: 'request-starter-kit' },
  item: [
    item('hasBloodPressureCuff', 'BOOLEAN'),
    item('hasXLScale', 'BOOLEAN'),
    item('shippingAddress', 'GROUP', [
      ...['street', 'aptUnit', 'city', 'state', 'zip'].map(field =>
        item(`shippingAddress.${field}`, 'STRING'),
      ),
      item('shippingAddress.isMain', 'BOOLEAN'),
    ]),
  ],
}

/**
 * The values with which the questionnaire starts. `isBMOC` and `enableXLScale` aren't questions: they decide whether the app asks
 * about a blood pressure cuff and about a larger scale.
 */
const INITIAL_ANSWERS: Partial<Record<string, Record<string, string>>> = {
  'new@example.com': {
    isBMOC: 'true',
    enableXLScale: 'true',
    hasXLScale: 'false',
    'shippingAddress.street': '8 Orchard Lane',
    'shippingAddress.city': 'Fresno',
    'shippingAddress.isMain': 'true',
  },
}

/** The questionnaire with which a person orders the starter kit. Null if another one was requested. */
export const starterKitOf = ({ sampleEmail }: Person, name: string): FhirQuestionnaire | null =>
  name === QUESTIONNAIRE.id.value
    ? {
        fhirJson: JSON.stringify(QUESTIONNAIRE),
        initialAnswers: Object.entries(INITIAL_ANSWERS[sampleEmail] ?? {}).map(([linkId, answer]) => ({
          linkId,
          answer,
        })),
      }
    : null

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

/** Reads the address from the answers, and whether future orders should go there, too. */
export const readShippingAddress = (fhirJson: string): { address: Address; isMain: boolean } => {
  const answers = Object.fromEntries(listAnswers((JSON.parse(fhirJson) as { item?: AnsweredItem[] }).item))
  const part = (name: string) => (answers[`shippingAddress.${name}`] as string | undefined) ?? null
  return {
    address: {
      street1: part('street'),
      street2: part('aptUnit'),
      city: part('city'),
      state: part('state'),
      zip: part('zip'),
    },
    isMain: !!answers['shippingAddress.isMain'],
  }
}
