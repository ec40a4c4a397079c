import { type CardFormLibrary } from '@zelto/platform/cardForm'
import { isSafeSource } from '@zelto/platform/cardForm/isSafeSource'
import { type PaymentInfo } from './PaymentInfo'

/** Returns what the billing service needs for a form, or undefined if the record doesn't have it. */
export const readFormAccess = ({ zuoraRsaSignature, zuoraHostedPageId, zuoraHostedPageUri }: PaymentInfo) =>
  zuoraRsaSignature && zuoraHostedPageUri
    ? { signature: zuoraRsaSignature, id: zuoraHostedPageId, url: zuoraHostedPageUri }
    : undefined

/** Has the billing service draw its form for a credit card. `onSubmitted` gets the service's response for each submitted card. */
export const drawCardForm = (
  library: CardFormLibrary,
  access: NonNullable<ReturnType<typeof readFormAccess>>,
  onSubmitted: (response: unknown) => void,
) => {
  // People type their card numbers into this page.
  if (!isSafeSource(access.url)) throw new Error('This page is not shown')
  const { tenantId, key, token, signature } = access.signature
  library.render(
    {
      tenantId,
      key,
      token,
      signature,
      id: access.id,
      url: access.url,
      style: 'inline',
      submitEnabled: 'true',
    },
    { creditCardHolderName: '' },
    onSubmitted,
  )
}
