import { generateQuestionnaireResponse } from '@zelto/experiences/starterKit/generateQuestionnaireResponse'
import { startWebsite } from '../testing'

test('supplies go to the main address, which an order may change', async () => {
  const { ask, logIn } = startWebsite()
  const { token, zelto_id: zeltoId } = await logIn()
  const order = (street1: string, makeDefault: boolean) =>
    ask(
      token,
      `mutation Order($requestData: CreateSuppliesRequestInput!) {
        createSuppliesRequest(requestData: $requestData) { supplyRequestId }
      }`,
      { requestData: { zeltoId, versionId: '1', lancets: true, street1, makeDefault } },
    )
  expect(await order('1 Main Street', true)).toEqual({
    createSuppliesRequest: { supplyRequestId: expect.any(String) },
  })
  await order('2 Side Street', false)
  expect(
    await ask(
      token,
      `{
        patientSupplyDeliveries(zeltoId: "${zeltoId}") { deliveries { address items { title } } }
        requestSuppliesForm(zeltoId: "${zeltoId}") { firstName address { street1 } devices { type } }
        questionnaire(name: "request-starter-kit", zeltoId: "${zeltoId}") { fhirJson initialAnswers { linkId } }
      }`,
    ),
  ).toEqual({
    patientSupplyDeliveries: {
      deliveries: [
        { address: expect.stringContaining('2 Side Street'), items: [{ title: 'Lancets' }] },
        { address: expect.stringContaining('1 Main Street'), items: [{ title: 'Lancets' }] },
        ...Array.from({ length: 4 }, () => expect.anything()),
      ],
    },
    requestSuppliesForm: {
      firstName: 'Jordan',
      address: { street1: '1 Main Street' },
      devices: [{ type: 'ketone' }],
    },
    questionnaire: { fhirJson: expect.stringContaining('shippingAddress.street'), initialAnswers: [] },
  })
})

test('a starter kit goes to the address of its order, which may become the main one, too', async () => {
  const { ask, logIn } = startWebsite()
  const { token, zelto_id: zeltoId } = await logIn('nonclinical@example.com')
  const { questionnaire } = await ask(
    token,
    `{ questionnaire(name: "request-starter-kit", zeltoId: "${zeltoId}") { fhirJson } }`,
  )
  const order = async (street: string, isMain: boolean) => {
    const address = { street, aptUnit: '', city: 'Fresno', state: 'CA', zip: '93701', isMain }
    const values = { shippingAddress: address }
    const answered = generateQuestionnaireResponse(JSON.parse(questionnaire.fhirJson), values, { zeltoId })
    await ask(
      token,
      `mutation Order($requestData: CreateQuestionnaireResponseInput!) {
        createQuestionnaireResponse(requestData: $requestData) { id }
      }`,
      { requestData: { fhirJson: JSON.stringify(answered) } },
    )
  }
  await order('8 Orchard Lane', true)
  await order('2 Side Street', false)
  expect(
    await ask(
      token,
      `{
        requestSuppliesForm(zeltoId: "${zeltoId}") { address { street1 city zip } }
        patientSupplyDeliveries(zeltoId: "${zeltoId}") { deliveries { address } }
      }`,
    ),
  ).toEqual({
    requestSuppliesForm: { address: { street1: '8 Orchard Lane', city: 'Fresno', zip: '93701' } },
    patientSupplyDeliveries: {
      deliveries: [
        { address: '2 Side Street, Fresno, CA 93701' },
        { address: '8 Orchard Lane, Fresno, CA 93701' },
        // The first one, from long ago.
        { address: '12 Harbor Street, Oakland, CA 94607' },
      ],
    },
  })
})
