import { loadCardFormLibrary } from '@zelto/platform/cardForm'
import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useEffectEvent, useState } from 'react'
import { drawCardForm, readFormAccess } from './drawCardForm'
import { type PaymentInfo } from './PaymentInfo'
import { CARD_FORM_LIBRARY } from './paymentPages'

/** The page needs an element with this id: the library of the billing service, Zuora, draws the form into it. */
export const CARD_FORM_ID = 'zuora_payment'

const loadLibrary = async () => {
  try {
    // A new object for each load. So the form is also drawn again if the library itself was loaded before.
    return { library: await loadCardFormLibrary(CARD_FORM_LIBRARY) }
  } catch (error) {
    captureException(error)
    return false
  }
}

interface Options {
  paymentInfo: PaymentInfo | null | undefined
  /** Whether the request for the `paymentInfo` has ended. */
  isPaymentLoaded: boolean
  /** Called with the billing service's response each time that the person submits a card. */
  onSubmitted: (response: unknown) => void
}

/**
 * Has the billing service draw its form for a credit card, once its library and the `paymentInfo` are loaded. `tryAgain` loads the
 * library again, and then draws the form again.
 */
export const useCardForm = ({ paymentInfo, isPaymentLoaded, onSubmitted }: Options) => {
  const { data: loaded, isLoading, hasFailed: hasLibraryFailed, tryAgain } = useLoad(loadLibrary)
  const [hasDrawingFailed, setDrawingFailed] = useState(false)

  // An effect event, because a new `onSubmitted` must not draw the form again: the person may be typing into it. A new
  // `paymentInfo` does draw it again, with its new signature.
  const handleSubmitted = useEffectEvent(onSubmitted)
  useEffect(() => {
    const access = readFormAccess(paymentInfo ?? {})
    if (!loaded || !access) return
    const draw = async () => drawCardForm(loaded.library, access, response => handleSubmitted(response))
    draw().then(
      () => setDrawingFailed(false),
      () => {
        // Reports an error of its own, because that of the service may contain the signature.
        captureException(new Error('The card form was not drawn'))
        setDrawingFailed(true)
      },
    )
  }, [loaded, paymentInfo])

  const hasFailed = hasLibraryFailed || hasDrawingFailed || !readFormAccess(paymentInfo ?? {})
  const readStatus = () => {
    if (isLoading) return 'loading'
    if (!hasFailed) return 'ready'
    // Without the `paymentInfo` no form can be drawn, but it may still come.
    return isPaymentLoaded ? 'failed' : 'loading'
  }
  return { status: readStatus(), tryAgain }
}
