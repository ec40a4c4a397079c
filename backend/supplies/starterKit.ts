import type { FhirQuestionnaire } from '@zelto/wire/questionnaire'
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

/** The answers with which the questionnaire starts for the sample account of a new patient. For others it starts empty. */
const NEW_PATIENT_ANSWERS = {
  // These two aren't answers. They let the app ask about a blood pressure cuff and a larger scale. "BMOC" is the API's name for some
  // patients who take a medication of concern.
  isBMOC: 'true',
  enableXLScale: 'true',
  hasXLScale: 'false',
  'shippingAddress.street': '8 Orchard Lane',
  'shippingAddress.city': 'Fresno',
  'shippingAddress.isMain': 'true',
}

/** Returns the questionnaire with which a person orders the starter kit. Null if `name` is that of another questionnaire. */
export const starterKitOf = ({ sampleEmail }: Person, name: string): FhirQuestionnaire | null => {
  if (name !== QUESTIONNAIRE.id.value) return null
  const answers: Record<string, string> = sampleEmail === 'new@example.com' ? NEW_PATIENT_ANSWERS : {}
  return {
    fhirJson: JSON.stringify(QUESTIONNAIRE),
    initialAnswers: Object.entries(answers).map(([linkId, answer]) => ({ linkId, answer })),
  }
}
