import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import { STREAMLINED_ACCELERATED_VARIANT } from '@zelto/experiences/contexts/featureFlags'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { identifyPerson } from '../../flags/identifyPerson'
import { type EnrollmentData } from '../../store/slices/enrollment'

/**
 * Asks the flag service which variant of the enrollment an applicant gets. Only with "accelerated", which is also the default,
 * does the enrollment go on in the app. The rules of that flag need to know who the applicant is, so this also identifies
 * them.
 */
export const readEnrollmentVariant = async (
  zeltoId: string | null,
  { earlyQualification: basicInformation }: EnrollmentData,
) => {
  await identifyPerson(zeltoId, {
    application_start_date: basicInformation?.createdOn,
    diagnosis: basicInformation?.diabetesDiagnosis,
    // Without an employer or health plan, the applicant has come by themselves ("direct to patient").
    employer_id: basicInformation?.employerId || DTP_DEPLOYMENT_KEY,
    is_qualified_for_deployment: basicInformation?.employerEligibilityQualification !== 'not_qualified',
    preferred_language: basicInformation?.primaryLanguage,
  })
  return ZeltoLaunchDarklyClient.getStringFlag(
    featureFlagKeys.streamlined_enrollment_optional_ic,
    STREAMLINED_ACCELERATED_VARIANT,
  )
}
