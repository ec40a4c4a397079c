import { CRM_ORIGIN, FHIR_DEFINITIONS_ORIGIN } from '../portalSettings'

const structure = (name: string) => `${FHIR_DEFINITIONS_ORIGIN}/StructureDefinition/${name}`

export const STATUS_URL = structure('EligibilityStatus')
export const REASON_URL = structure('EligibilityReason')
export const REASON_CODE_URL = structure('EligibilityReasonCode')
/** Spelled as whoever reads the records knows it. */
export const ELIGIBILTY_EXCLUSION_URI = structure('EligibilityEligibilityExclusion')

/** Also the beginning of the address at which staff see a deployment. */
export const DEPLOYMENT_KEY_URL = `${CRM_ORIGIN}/lightning/r/Deployment__c`
