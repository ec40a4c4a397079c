/*
 * Checks that an order which failed is sent again, although another order has joined the list of
 * deliveries since then.
 */
import { initialUserState } from '../store/slices/user'
import { answerWith } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { orderOnce } from './orderOnce'

test('what was ordered in between is not taken for the order that failed', async () => {
  const ids = ['old']
  const toDelivery = (orderId: string) => ({
    __typename: 'Delivery',
    orderId,
    shippedDate: '2026-03-02',
    carrier: null,
    trackingNumber: null,
    trackingUrl: null,
    address: '',
    items: [],
  })
  answerWith({
    'POST /graphql': () => ({
      data: { patientSupplyDeliveries: { __typename: 'D', zeltoId: 'ana', deliveries: ids.map(toDelivery) } },
    }),
  })
  const { dispatch } = testStore({ user: { ...initialUserState, userId: 7, zeltoId: 'ana' } })
  const strips = { lancets: true }
  await expect(dispatch(orderOnce(strips, () => Promise.reject(new Error('offline'))))).rejects.toThrow(
    'offline',
  )
  ids.push('kit')
  // The kit replaces the kept try of the strips, and its success clears it. With a try for each
  // kind, the strips would still have `idsBefore` ['old'], so 'kit' would count as their arrival
  // and they wouldn't be sent.
  expect(await dispatch(orderOnce({ fhirJson: '{}' }, async () => 'kit'))).toBe('kit')
  expect(await dispatch(orderOnce(strips, async () => 'strips'))).toBe('strips')
})
