import { externalPage } from '@zelto/platform/configuration/externalServices'
import { PAYER_FACILITY_LOCATOR } from '@zelto/translations/names'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { GOVERNMENT_PAYER_FORM_ID } from '../contentIds'

// Where the pages for applicants of the government payer lead.

export const FACILITY_LOCATOR_URL = externalPage(`https://${PAYER_FACILITY_LOCATOR}`)
export const PAYER_QUESTIONS_URL = `${SUPPORT_REQUEST_URL}?ticket_form_id=${GOVERNMENT_PAYER_FORM_ID}`
