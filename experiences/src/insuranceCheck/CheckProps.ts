import { type RestClient } from '@zelto/components/context/clients'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { type Rules } from './checkState'
import { type Place } from './places'

/** For analytics: each screen reports its path, such as "/input", and each button the path and its English name. */
export interface Tracking {
  /** Pass the same function in each render. V2 of the check counts another view when the function changes. */
  trackPageViewed: (path: string) => void
  trackButtonClicked: (path: string, label: string) => void
}

/** The properties of V1 of the insurance check. `useIsV1.ts` explains the two versions. */
export interface V1Props extends Tracking, Omit<Rules, 'hasNoSponsor'> {
  zeltoId: string
  client: RestClient
  /** Whether the applicant has no sponsor ("direct to patient"). Within the check, this is `hasNoSponsor`. */
  isDTP?: boolean
  /**
   * Whether the applicant chooses from the insurers of their deployment. Otherwise the choices are `insurerOptions`. A
   * deployment is the programme of one employer or health plan.
   */
  structuredPayersEnabled?: boolean
  insurerOptions?: string[]
  deploymentKey?: string
  /** Where the website (the enrollment portal, "EP") shows the check. Within the check, this is `place`. */
  epLocation?: Place
  /** Leads to the website's next page. */
  onContinue?: () => void
  /** Replaces `onContinue` within the health history for "Skip" buttons (`useSubmitAndSkip.ts`). Unused elsewhere. */
  onSkip?: () => void
}

/** The properties of V2 of the insurance check. */
export interface CheckProps extends V1Props {
  trackGenericEvent?: (event: string) => void
  /** Whether the applicant has already consented that the insurance may pay the programme. */
  aobAccepted?: boolean
  /** The plan that the first form proposes to people who have no insurance stored. */
  planName?: string
  /** The name of the deployment, for a text. */
  deploymentName?: string
  /** The applicant, if the website has already loaded them. The check starts with them until it has loaded them itself. */
  hardcodedUser?: ApplicantUser
  /** The insurer's responses, if the website has already loaded them. */
  hardcodedEligResponses?: EligibilityResponse[]
}

/** The properties under the names that the check itself uses. `InsuranceCheck` translates them. */
export interface CheckOptions extends Omit<CheckProps, 'isDTP' | 'epLocation'>, Rules {
  /** Where the website shows the check. */
  place?: Place
}
