import type { FhirQuestionnaire } from '@zelto/wire/questionnaire'
import type { Address } from '../enrollment/toldAddress'
import type { Person } from '../people'

const item = (linkId: string, type: string, children?: object[]) => ({
  linkId: { value: linkId },
  type: { value: type },
  item: children,
})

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

/** What is known before a person answers: which questions they are asked, one answer, and half of the address. */
const KNOWN: Partial<Record<string, Record<string, string>>> = {
  'new@example.com': {
    isBMOC: 'true',
    enableXLScale: 'true',
    hasXLScale: 'false',
    'shippingAddress.street': '8 Orchard Lane',
    'shippingAddress.city': 'Fresno',
    'shippingAddress.isMain': 'true',
  },
}

/** The form for the order of the starter kit. */
export const starterKitOf = ({ sampleEmail }: Person, name: string): FhirQuestionnaire | null =>
  name === QUESTIONNAIRE.id.value
    ? {
        fhirJson: JSON.stringify(QUESTIONNAIRE),
        initialAnswers: Object.entries(KNOWN[sampleEmail] ?? {}).map(([linkId, answer]) => ({
          linkId,
          answer,
        })),
      }
    : null

interface Answered {
  linkId: { value: string }
  item?: Answered[]
  /** Holds the value under the name of its type. */
  answer?: { value: Record<string, { value: unknown }> }[]
}

const answersIn = (items: Answered[] = []): [linkId: string, answer: unknown][] =>
  items.flatMap(({ linkId, item, answer }) =>
    item ? answersIn(item) : [[linkId.value, Object.values(answer?.[0]?.value ?? {})[0]?.value]],
  )

/** Where an order goes, and whether that becomes the main address. */
export const addressIn = (fhirJson: string): { address: Address; isMain: boolean } => {
  const answers = Object.fromEntries(answersIn((JSON.parse(fhirJson) as { item?: Answered[] }).item))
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
