/*
 * Picks the page of a portal by the address of the window and renders it, or a short notice if no
 * address fits. The path is read during the render, without a subscription to later changes.
 */
import { TRAITS_WIKI_PAGE_ID } from '@zelto/experiences/portalSettings'
import { type ComponentType } from 'react'
import { CoveragePage } from './CoveragePage'
import { DownloadAppPage } from './DownloadAppPage'
import { InsuranceCardPage } from './InsuranceCardPage'
import { InsurancePage } from './InsurancePage'
import { LookupPage } from './LookupPage'
import { PatientPage } from './PatientPage'
import { DetailedTermsPage, TermsOfUsePage } from './TermsPages'
import { TraitsPage } from './TraitsPage'
import './portals.css'

/** The pages of the web portals, by their addresses. */
const pages: Record<string, ComponentType> = {
  '/enrollment/insurance': InsurancePage,
  '/enrollment/insurance-card': InsuranceCardPage,
  '/enrollment/download-app': DownloadAppPage,
  '/enrollment/payment-terms-of-use': TermsOfUsePage,
  '/enrollment/detailed-payment-terms': DetailedTermsPage,
  '/staff/coverage': CoveragePage,
  '/staff/lookup': LookupPage,
  // The patient's id follows, and the name of a view.
  '/staff/user_detail': PatientPage,
  [`/zeltopedia/${TRAITS_WIKI_PAGE_ID}`]: TraitsPage,
}

export const Portal = () => {
  const { pathname } = window.location
  // The added slashes make whole segments match: "/enrollment/insurance-card/" doesn't start with
  // "/enrollment/insurance/", while "/staff/user_detail/7/" does start with "/staff/user_detail/".
  const address = Object.keys(pages).find(each => `${pathname}/`.startsWith(`${each}/`))
  const Page = pages[address ?? '']
  return Page ? <Page /> : <p>There is no such page.</p>
}
