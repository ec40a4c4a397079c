/*
 * Checks the starter kit's data on its way through the form, without rendering any component. The
 * first test turns stored answers into form values, edits them as a patient would, and turns the
 * result into the FHIR response. The second runs the validator on a valid order with one or two
 * values changed at a time.
 */
import { type FhirItem } from './FhirForm'
import { generateQuestionnaireResponse } from './generateQuestionnaireResponse'
import { initialAnswersToValues } from './initialAnswersToValues'
import { validateStarterKit } from './validateStarterKit'

const item = (linkId: string, type: string, children?: FhirItem[]): FhirItem => ({
  linkId: { value: linkId },
  type: { value: type },
  item: children,
})

/**
 * The types mix capital and small letters because `typeOf` has to treat them alike.
 */
const QUESTIONNAIRE = {
  id: { value: 'kit' },
  item: [
    item('hasCuff', 'BOOLEAN'),
    item('hasScale', 'boolean'),
    item('address', 'Group', [item('address.street', 'STRING'), item('address.state', 'CHOICE')]),
  ],
}

test('stored answers become the values of the form, and its values an answered questionnaire', () => {
  const answers = { hasCuff: 'true', isAsked: 'false', 'address.street': null }
  const values = initialAnswersToValues(
    Object.entries(answers).map(([linkId, answer]) => ({ linkId, answer })),
    QUESTIONNAIRE,
  )
  // `isAsked` stays a text because no question declares it boolean. The null street is skipped and
  // then filled with '', like the missing state. `hasScale` stays undefined, which `toEqual`
  // treats like an absent key.
  expect(values).toEqual({ hasCuff: true, isAsked: 'false', address: { street: '', state: '' } })

  // A pressed radio button gives the text 'false', which has to arrive in the response as the
  // boolean false.
  const typed = { ...values, hasCuff: 'false', address: { street: '1 Main Street', state: 'CA' } }
  const patient = { uri: { value: 'Patient/ana' } }
  expect(generateQuestionnaireResponse(QUESTIONNAIRE, typed, { zeltoId: 'ana' })).toEqual({
    author: patient,
    source: patient,
    subject: patient,
    questionnaire: { uri: { value: 'Questionnaire/kit' } },
    status: { value: 'COMPLETED' },
    item: [
      { linkId: { value: 'hasCuff' }, answer: [{ value: { boolean: { value: false } } }] },
      { linkId: { value: 'hasScale' }, answer: [] },
      {
        linkId: { value: 'address' },
        item: [
          {
            linkId: { value: 'address.street' },
            answer: [{ value: { string: { value: '1 Main Street' } } }],
          },
          { linkId: { value: 'address.state' }, answer: [{ value: { string: { value: 'CA' } } }] },
        ],
      },
    ],
  })
})

test('an order needs its answers, and an address that parcels are brought to', () => {
  const errorsOf = (address: object, answers = {}) => {
    const shippingAddress = { street: '1 Pine Street', city: 'Reno', state: 'NV', zip: '89501', ...address }
    // Lifts the address errors out of their nested record, so that one flat list holds all
    // messages. Fields without an error are undefined and are filtered out.
    const { shippingAddress: wrong, ...others } = validateStarterKit(['hasCuff'])({
      shippingAddress,
      hasCuff: false,
      ...answers,
    })
    return Object.values({ ...wrong, ...others }).filter(Boolean)
  }
  const poBox = ['Street Address can not be a PO box']
  for (const street of ['PO Box 12', 'P.O. Box 5', 'post office box 9', 'Box 44'])
    expect(errorsOf({ street })).toEqual(poBox)
  expect(errorsOf({ aptUnit: 'Bin #3' })).toEqual(poBox)
  for (const street of ['Pine Street 1', 'Boxwood Lane 3'])
    expect(errorsOf({ street, aptUnit: '' })).toEqual([])
  expect(errorsOf({ zip: '1234' })).toEqual(['Zip Code should be 5 digits'])
  // An empty street gives only the "required" error, since that one takes precedence over the PO
  // box check.
  expect(errorsOf({ street: '', zip: '' })).toEqual(['Street Address is required', 'Zip Code is required'])
  expect(errorsOf({}, { hasCuff: undefined })).toEqual(['Please select yes or no'])
})
