/*
 * Checks which lab order is chosen from the portal's options, with both requests replaced by fixed
 * answers.
 */
import { getLabRequisition } from './labOrder'
import { LAB_ORDER_OPTION } from './labOrderOption'

const pdf = { open: async () => {} }

// In the first row the PDF wins, although an option with a form stands before it.
test.each([
  ['a PDF', [{ optionId: 'other', formUrl: '/form' }, { optionId: LAB_ORDER_OPTION }], { pdf }],
  ['a form', [{ optionId: 'other', formUrl: '/form' }], { url: '/form' }],
  ['nothing that could be opened', [{ optionId: 'other' }], undefined],
  ['no lab work', [], undefined],
])('the lab order of an applicant with %s', async (_, labOptions, order) => {
  const requests = { epGet: async () => ({ labOptions }), epGetPdf: async () => pdf }
  expect(await getLabRequisition(requests)).toEqual(order)
})
