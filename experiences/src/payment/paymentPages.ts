import { type LibrarySource } from '@zelto/platform/cardForm'
import { externalPage } from '@zelto/platform/configuration/externalServices'
import { addressOnSite } from '@zelto/platform/links'

// The addresses of the card form and of the terms for payments.

/** The only version of the billing service's script that may run. */
const VERSION = '1.3.1'

export const CARD_FORM_LIBRARY: LibrarySource = {
  url: externalPage(`https://static.zuora.example/hosted-pages/${VERSION}/zuora-min.js`),
  // Put the hash of this version here as soon as the service publishes one. Browsers then refuse any other script.
  integrity: undefined,
}

export const termsOfUse = () => addressOnSite('/enrollment/payment-terms-of-use')
export const detailedPaymentTerms = () => addressOnSite('/enrollment/detailed-payment-terms')
