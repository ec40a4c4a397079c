/*
 * Checks the saved card by itself, and then the payment page together with the drawing of the
 * billing service's form. The library that draws the form is replaced, so each test decides
 * whether it loads, draws or throws. The tests cover when the form is drawn, who gets its
 * response, and what a person sees if there is no form.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { loadCardFormLibrary } from '@zelto/platform/cardForm'
import { setReportSink } from '@zelto/platform/crashReporter'
import { designTokens } from '@zelto/tokens/designTokens'
import { noop } from '@zelto/utils/noop'
import { type ReactNode } from 'react'
import { PaymentInfoPage } from './PaymentInfoPage'
import { SavedCreditCard } from './SavedCreditCard'

// Jest moves this above the imports, so the page gets the replacement too. `isSafeSource` comes
// from another module path and stays real.
jest.mock('@zelto/platform/cardForm', () => ({ loadCardFormLibrary: jest.fn() }))
const load = jest.mocked(loadCardFormLibrary)

const inContext = (children: ReactNode) => <ZeltoContext theme={designTokens.base}>{children}</ZeltoContext>

const card = {
  creditCardType: 'Visa',
  creditCardHolderName: 'Jordan Lake',
  creditCardMaskNumber: '************1001',
}
const NO_CARD = 'No Credit Card Information Found'

test.each([
  ['of a known brand', card, true, ['Jordan Lake', 'Add Card', 'Visa']],
  ['of another brand', { ...card, creditCardType: 'Other' }, true, ['Jordan Lake', 'Add Card']],
  ['without a holder', { ...card, creditCardHolderName: undefined }, true, [NO_CARD, 'Add Card']],
  ['that isn’t known yet', undefined, false, ['Loading...']],
])('a card %s', (_, creditCard, isLoaded, shown) => {
  render(inContext(<SavedCreditCard {...{ creditCard, isLoaded }} onEdit={noop} />))
  // Keeps the order of this list, with the logos after it, so the expected texts in the table need
  // the same order.
  const texts = ['Jordan Lake', NO_CARD, 'Loading...', 'Add Card'].filter(text => screen.queryByText(text))
  const logos = ['Visa', 'Other'].filter(brand => screen.queryByLabelText(brand))
  expect([...texts, ...logos]).toEqual(shown)
})

const signed = {
  zuoraRsaSignature: { tenantId: '1', key: 'k', token: 't', signature: 's' },
  zuoraHostedPageId: 'page',
  zuoraHostedPageUri: 'https://billing.example.com/page',
}

test('the form is drawn once it can be, and again only for another record', async () => {
  const draw = jest.fn()
  load.mockResolvedValue({ render: draw })
  const first = jest.fn()
  const second = jest.fn()
  const page = (paymentInfo: object, addPaymentInfo: () => Promise<unknown>) =>
    inContext(<PaymentInfoPage isPaymentLoaded {...{ paymentInfo, addPaymentInfo }} />)
  const { rerender } = render(page({}, first))
  await act(async () => {})
  expect(draw).not.toHaveBeenCalled()

  rerender(page(signed, first))
  // The record is the same object and only the callback is new, which must not draw the form again
  // and lose what was typed.
  rerender(page(signed, second))
  expect(draw).toHaveBeenCalledTimes(1)
  const [parameters, prefilled, onSubmitted] = draw.mock.lastCall!
  expect(parameters).toEqual({
    ...signed.zuoraRsaSignature,
    id: 'page',
    url: signed.zuoraHostedPageUri,
    style: 'inline',
    submitEnabled: 'true',
  })
  expect(prefilled).toEqual({ creditCardHolderName: '' })
  // The form was drawn once, yet its response has to reach the callback of the latest render.
  await act(async () => onSubmitted({ refId: '7' }))
  expect(first).not.toHaveBeenCalled()
  expect(second).toHaveBeenCalledWith({ refId: '7' })

  // The copy has equal content but is a new object, and that is enough to draw again.
  rerender(page({ ...signed }, second))
  expect(draw).toHaveBeenCalledTimes(2)
})

/**
 * The message quotes the signature, to check below that it doesn't get into the reports.
 */
const refuse = () => {
  throw new Error('Signature s is not valid')
}

test.each([
  ['the script isn’t loaded', signed, undefined],
  ['the record isn’t signed', { creditCard: card }, jest.fn()],
  [
    'the page could be read on its way',
    { ...signed, zuoraHostedPageUri: 'http://billing.example.com' },
    jest.fn(),
  ],
  ['the script refuses the record', signed, refuse],
])('who wants to add a card hears that there is no form: %s', async (_, paymentInfo, draw) => {
  const report = jest.fn()
  setReportSink(report)
  if (draw) load.mockResolvedValue({ render: draw })
  else load.mockRejectedValue(new Error('Offline'))
  render(inContext(<PaymentInfoPage isPaymentLoaded {...{ paymentInfo }} addPaymentInfo={jest.fn()} />))
  await act(async () => {})
  // The failure stays hidden until the person asks for the form.
  expect(screen.queryByText(/unexpected error/)).toBeNull()
  fireEvent.press(screen.getByText('Add Card'))
  await act(async () => {})
  expect(screen.getByText(/unexpected error/)).toBeTruthy()
  expect(report.mock.calls.join()).not.toContain('Signature')

  // The line may be better by now.
  const drawn = jest.fn()
  load.mockResolvedValue({ render: drawn })
  fireEvent.press(screen.getByText('Add Card'))
  await act(async () => {})
  // A second try helps if the script was missing or refused the record. Without a signature or
  // with an http address, the record itself still prevents the form.
  expect(drawn).toHaveBeenCalledTimes(paymentInfo === signed ? 1 : 0)
})
