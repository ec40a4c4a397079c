import { type ComponentType } from 'react'
import { CoveragePage } from './CoveragePage'
import { DownloadAppPage } from './DownloadAppPage'
import { InsuranceCardPage } from './InsuranceCardPage'
import { InsurancePage } from './InsurancePage'
import { DetailedTermsPage, TermsOfUsePage } from './TermsPages'
import './portals.css'

/** The pages of the web portals, by their addresses. */
const pages: Record<string, ComponentType> = {
  '/enrollment/insurance': InsurancePage,
  '/enrollment/insurance-card': InsuranceCardPage,
  '/enrollment/download-app': DownloadAppPage,
  '/enrollment/payment-terms-of-use': TermsOfUsePage,
  '/enrollment/detailed-payment-terms': DetailedTermsPage,
  '/staff/coverage': CoveragePage,
}

export const Portal = () => {
  const Page = pages[window.location.pathname]
  return Page ? <Page /> : <p className="note">There is no such page.</p>
}
