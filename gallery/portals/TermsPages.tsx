/*
 * Gives a payment terms component all that it needs to stand as a page by itself: the base theme,
 * a locale and a tinted portal page, so that the two exported pages differ only in the component
 * that the factory is given.
 */
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { DetailedPaymentTerms } from '@zelto/experiences/payment/DetailedPaymentTerms'
import { PaymentTermsOfUse } from '@zelto/experiences/payment/PaymentTermsOfUse'
import { readLanguages } from '@zelto/platform/languages'
import { spokenLanguage } from '@zelto/platform/languages/spokenLanguage'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ComponentType } from 'react'
import { PortalPage } from './PortalPage'

/** The terms can be read before anybody has logged in: in the browser's language, unless the query names another. */
const termsPage = (Terms: ComponentType) => () => {
  // Read at each render: `?language=es` gives "es", and without the parameter null lets the
  // browser's languages decide.
  const language = new URLSearchParams(window.location.search).get('language')
  return (
    <ZeltoContext theme={designTokens.base} locale={language ?? spokenLanguage(readLanguages())}>
      <PortalPage isTinted>
        <Terms />
      </PortalPage>
    </ZeltoContext>
  )
}

export const TermsOfUsePage = termsPage(PaymentTermsOfUse)
export const DetailedTermsPage = termsPage(DetailedPaymentTerms)
