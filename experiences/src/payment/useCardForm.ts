import { loadCardFormLibrary } from '@zelto/platform/cardForm'
import { isSafeSource } from '@zelto/platform/cardForm/isSafeSource'
import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useEffectEvent, useState } from 'react'
import { type PaymentInfo } from './PaymentInfo'
import { CARD_FORM_LIBRARY } from './paymentPages'

/** The billing service draws its form into the element with this id. */
export const CARD_FORM_ID = 'zuora_payment'

const loadLibrary = async () => {
  try {
    return { library: await loadCardFormLibrary(CARD_FORM_LIBRARY) }
  } catch (error) {
    captureException(error)
    return false
  }
}

/**
 * Has the billing service draw its form as soon as all is there that it needs. `onSubmitted` gets the service's answer
 * for each card.
 */
export const useCardForm = (
  paymentInfo: PaymentInfo | null | undefined,
  onSubmitted: (answer: unknown) => void,
) => {
  const { data: loaded, isLoading, hasFailed, tryAgain } = useLoad(loadLibrary)
  const [isDrawn, setDrawn] = useState(true)
  // Another function alone draws nothing anew: somebody may be typing a number into the form.
  const submitted = useEffectEvent(onSubmitted)
  useEffect(() => {
    const { zuoraRsaSignature, zuoraHostedPageId, zuoraHostedPageUri } = paymentInfo ?? {}
    if (!loaded || !zuoraRsaSignature || !zuoraHostedPageUri) return
    const { tenantId, key, token, signature } = zuoraRsaSignature
    const draw = async () => {
      // People type the numbers of their cards into this page.
      if (!isSafeSource(zuoraHostedPageUri)) throw new Error('This page is not shown')
      loaded.library.render(
        {
          tenantId,
          key,
          token,
          signature,
          id: zuoraHostedPageId,
          url: zuoraHostedPageUri,
          style: 'inline',
          submitEnabled: 'true',
        },
        { creditCardHolderName: '' },
        answer => submitted(answer),
      )
    }
    draw().then(
      () => setDrawn(true),
      () => {
        // Without the service's own error, which may contain the signature.
        captureException(new Error('The card form was not drawn'))
        setDrawn(false)
      },
    )
  }, [loaded, paymentInfo])
  const isSigned = !!paymentInfo?.zuoraRsaSignature && !!paymentInfo.zuoraHostedPageUri
  return { isLoading, hasFailed: !isLoading && (hasFailed || !isSigned || !isDrawn), tryAgain }
}
