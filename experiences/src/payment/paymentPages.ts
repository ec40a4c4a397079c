import { type LibrarySource } from '@zelto/platform/cardForm'
import { externalPage } from '@zelto/platform/configuration/externalServices'
import { addressOnSite } from '@zelto/platform/links'

// Where the card form comes from, and where the texts about payments lead.

/** The only version of the billing service's script that may run. */
const VERSION = '1.3.1'

export const CARD_FORM_LIBRARY: LibrarySource = {
  url: externalPage(`https://static.zuora.example/hosted-pages/${VERSION}/zuora-min.js`),
  // The hash of this version belongs here as soon as the service publishes one.
  integrity: undefined,
}

export const termsOfUse = () => addressOnSite('/enrollment/payment-terms-of-use')
export const detailedPaymentTerms = () => addressOnSite('/enrollment/detailed-payment-terms')
