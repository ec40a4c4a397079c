/*
 * Checks the date arithmetic and the choice of supplies as plain functions, then the order list
 * and the order details as rendered components. The component tests share the helpers below, which
 * build an order, render inside the context and press a button by its accessible name. The network
 * is replaced by a mocked `query`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type RequestSuppliesForm, type SupplyOrder } from '@zelto/wire/supplies'
import { type ReactNode } from 'react'
import { countDaysAgo } from './countDaysAgo'
import { offeredSupplies } from './offeredSupplies'
import { SupplyOrderDetails } from './SupplyOrderDetails'
import { SupplyOrders } from './SupplyOrders'

/**
 * By default an order has a carrier and a number but a null `trackingUrl`, so it gets no tracking
 * button unless a test passes a URL.
 */
const order = (fields: Partial<SupplyOrder>): SupplyOrder => ({
  orderId: 'one',
  shippedDate: '2026-01-01',
  carrier: 'USPS',
  trackingNumber: '9400',
  trackingUrl: null,
  address: '1 Main Street',
  items: [{ title: 'Lancets', quantity: '200' }],
  ...fields,
})

const show = (children: ReactNode) =>
  render(<ZeltoContext theme={designTokens.base}>{children}</ZeltoContext>)

/**
 * The async `act` lets pending promises and the state updates after them settle, so a test can
 * query the screen right after a press.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })))

test('the days since a shipment are rounded up, and days without a time are counted by the calendar of this place', () => {
  // 9 p.m. in Los Angeles, where it is the next day in UTC.
  jest.useFakeTimers({ now: new Date('2026-03-02T05:00:00Z') })
  // The first is 30 days and one hour ago, which rounds up to 31. The fourth lies one day ahead
  // and still gives 1, as the sign is dropped. The 0 for "2026-03-01" needs a time zone more than
  // five hours behind UTC, where it is still 1 March.
  const days = ['2026-01-31T04:00:00Z', '2026-03-01', 'Feb 28, 2026', '2026-03-03T05:00:00Z', 'soon']
  expect(days.map(countDaysAgo)).toEqual([31, 0, 1, 1, Number.NaN])
  jest.useRealTimers()
})

// Each row has a name, the facts that differ from the patient below, and the strips expected ahead
// of the lancets and swabs. Given `devices` replace the whole list, so the last patient has no
// ketone meter either.
test.each<[string, Partial<RequestSuppliesForm>, string[]]>([
  ['without devices', { devices: null }, ['glucoseStrips']],
  ['with a ketone meter', {}, ['ketoneStrips', 'glucoseStrips']],
  ['not adapted yet', { adaptedOn: null }, ['glucoseStrips']],
  [
    'on a plan without a clinician',
    { currentPlanDefinitionName: 'diabetes-management-non-clinical' },
    ['glucoseStrips'],
  ],
  [
    'with a meter of another maker',
    { devices: [{ id: '1', status: null, type: 'glucose', model: 'My OneTouch 2' }] },
    [],
  ],
])('a patient %s is offered the strips that they can use', (_, facts, strips) => {
  // "Accu Chek" without the hyphen doesn't contain the brand "Accu-Chek", so this patient is still
  // offered glucose strips.
  const patient = {
    adaptedOn: '2026-01-01',
    currentPlanDefinitionName: 'reversal' as const,
    devices: [{ id: '1', status: null, type: 'ketone', model: 'Accu Chek' }],
  }
  expect(offeredSupplies({ ...patient, ...facts })).toEqual([...strips, 'lancets', 'alcoholSwabs'])
})

test('supplies can be requested although the orders are not loaded; once they are, a recent one warns', async () => {
  const query = jest.fn()
  const request = jest.fn()
  const deliveries = [order({ shippedDate: new Date().toISOString() }), order({ orderId: 'two' })]
  // Only the first load fails. Later calls get the two orders, whose ids differ because the list
  // uses them as keys.
  query.mockRejectedValueOnce(new Error('offline'))
  query.mockResolvedValue({ data: { patientSupplyDeliveries: { deliveries } } })
  show(
    <SupplyOrders
      gqlClient={{ query } as unknown as GraphQLClient}
      zeltoId="ana"
      detailsClickHandler={jest.fn()}
      getHelpClickHandler={jest.fn()}
      openCarrierTrackingUrl={jest.fn()}
      supplyRequestClickHandler={request}
    />,
  )
  await screen.findByText('We could not load your orders.')
  // No orders are known yet, so this calls `request` directly, without a warning.
  await press('Request More Supplies')
  expect(request).toHaveBeenCalledTimes(1)

  await press('Try Again')
  expect(screen.getAllByTestId('supply-order-card')).toHaveLength(2)
  // Without an address there is nothing to open.
  expect(screen.queryByTestId('track-via-carrier-button')).toBeNull()
  await press('Request More Supplies')
  await press('Cancel and view past orders')
  // Still 1: the warning held back the second request, and cancelling only closed it.
  expect(request).toHaveBeenCalledTimes(1)
  await press('Request More Supplies')
  await press('Yes, continue')
  expect(request).toHaveBeenCalledTimes(2)
})

test('the details lead to the parcel, or show its number', () => {
  const track = jest.fn()
  const details = (fields: Partial<SupplyOrder>) => (
    <SupplyOrderDetails
      order={order(fields)}
      getHelpClickHandler={jest.fn()}
      openCarrierTrackingUrl={track}
    />
  )
  show(
    <>
      {details({})}
      {details({ trackingNumber: '9500', trackingUrl: 'https://tracking.example.com' })}
    </>,
  )
  // Without a URL the number stands both below the title and at the right. With one, the button
  // takes the place at the right, so "9500" appears once.
  expect(screen.getAllByText('9400')).toHaveLength(2)
  expect(screen.getAllByText('9500')).toHaveLength(1)
  // `getByRole` throws if several buttons match, so this also proves that the first order has no
  // "Track" button.
  fireEvent.press(screen.getByRole('button', { name: 'Track' }))
  expect(track).toHaveBeenCalledWith('https://tracking.example.com')
})
