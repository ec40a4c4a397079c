import { CRM_ORIGIN, FHIR_DEFINITIONS_ORIGIN } from '../portalSettings'

// Insurance records are written by a common standard (FHIR). In them, these addresses say what a code or an extra field
// means.

const structure = (name: string) => `${FHIR_DEFINITIONS_ORIGIN}/StructureDefinition/${name}`

export const STATUS_URL = structure('EligibilityStatus')
export const REASON_URL = structure('EligibilityReason')
export const REASON_CODE_URL = structure('EligibilityReasonCode')
/** The address has the word "Eligibility" twice. Other programs read the records, so it has to stay like that. */
export const ELIGIBILTY_EXCLUSION_URI = structure('EligibilityEligibilityExclusion')

/** Marks the key of a deployment. The address is also the beginning of the page on which staff see the deployment. */
export const DEPLOYMENT_KEY_URL = `${CRM_ORIGIN}/lightning/r/Deployment__c`
