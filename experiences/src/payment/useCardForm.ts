import { type CardFormLibrary, loadCardFormLibrary } from '@zelto/platform/cardForm'
import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useEffectEvent, useState } from 'react'
import { type PaymentInfo } from './PaymentInfo'
import { CARD_FORM_LIBRARY } from './paymentPages'

/** The billing service draws its form into the element with this id. */
export const CARD_FORM_ID = 'zuora_payment'

/**
 * Has the billing service draw its form as soon as all is there that it needs. `onSubmitted` gets the service's answer
 * for each card. Gives whether the form can't be shown.
 */
export const useCardForm = (
  paymentInfo: PaymentInfo | null | undefined,
  onSubmitted: (answer: unknown) => void,
) => {
  const [library, setLibrary] = useState<CardFormLibrary>()
  const [hasFailed, setFailed] = useState(false)
  useEffect(() => {
    let isShown = true
    const load = async () => {
      try {
        const loaded = await loadCardFormLibrary(CARD_FORM_LIBRARY)
        if (isShown) setLibrary(loaded)
      } catch (error) {
        captureException(error)
        if (isShown) setFailed(true)
      }
    }
    void load()
    return () => {
      isShown = false
    }
  }, [])

  // Another function alone draws nothing anew: somebody may be typing a number into the form.
  const submitted = useEffectEvent(onSubmitted)
  useEffect(() => {
    const { zuoraRsaSignature, zuoraHostedPageId, zuoraHostedPageUri } = paymentInfo ?? {}
    if (!library || !zuoraRsaSignature || !zuoraHostedPageUri) return
    const { tenantId, key, token, signature } = zuoraRsaSignature
    library.render(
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
  }, [library, paymentInfo])
  return hasFailed
}
