// The addresses of the pages on which applicants book their calls. A build for another programme changes them here.

import { externalPage } from '@zelto/platform/configuration/externalServices'
import { SCHEDULING_HOST } from './schedulingHost'

const schedulingPage = (name: string) => externalPage(`https://${SCHEDULING_HOST}/${name}`)

const intakeCall = (account: string) => ({
  CALENDLY_URL: schedulingPage(`${account}/intake`),
  /** For applicants who come by themselves, without an employer or a health plan ("direct to patient"). */
  CALENDLY_URL_DTP: schedulingPage(`${account}/intake-direct`),
  CALENDLY_URL_ES: schedulingPage(`${account}/intake-es`),
})

const providerVisit = (account: string) => ({
  CALENDLY_URL: schedulingPage(`${account}/provider-visit`),
  CALENDLY_URL_ES: schedulingPage(`${account}/provider-visit-es`),
})

const byEnv =
  <Pages>(pagesOf: (account: string) => Pages) =>
  (env?: string): Pages =>
    pagesOf(env === 'PRODUCTION' ? 'zelto' : 'zelto-test')

/** The pages for the intake call with an enrollment advisor. */
export const getCalendlyICURLObject = byEnv(intakeCall)
/** The pages for the video visit to a provider. */
export const getCalendlyHPURLObject = byEnv(providerVisit)

/** The programme's own calendar. Visits are booked there unless a feature flag chooses the scheduling service. */
export const ZELTO_CAL_BASE_URL = `${externalPage('https://calendar.zelto.example')}/`
const SANDBOX_CAL_URL = `${externalPage('https://calendar.sandbox.zelto.example')}/`

const visitPage = (site: string, zeltoId: string) =>
  `${site}ZeltoCalEvent?zgid=${encodeURIComponent(zeltoId)}&type=initial-visit`

/** The calendar's page on which an applicant books the visit to a provider. */
export const getZeltoCalURL = (env: string | undefined, zeltoId: string) =>
  visitPage(env === 'PRODUCTION' ? ZELTO_CAL_BASE_URL : SANDBOX_CAL_URL, zeltoId)

/** The same page, but always that of production. The callout about the visit leads there. */
export const getZeltoCalSchedulingUrl = (zeltoId: string) => visitPage(ZELTO_CAL_BASE_URL, zeltoId)
