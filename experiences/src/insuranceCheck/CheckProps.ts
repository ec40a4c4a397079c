import { type RestClient } from '@zelto/components/context/clients'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { type Rules } from './checkState'
import { type Place } from './places'

/** Reports what is seen and pressed: the path of a screen, such as "/input", and the English name of a button. */
export interface Tracking {
  trackPageViewed: (path: string) => void
  trackButtonClicked: (path: string, label: string) => void
}

/** What a website gives to the old version of the check (`EligibilityCheckExperience`) as well as to the new one. */
export interface CheckProps extends Tracking, Rules {
  zeltoId: string
  client: RestClient
  /**
   * If it is set, the applicant chooses from the insurers of their deployment, else from `insurerOptions`. A deployment is the
   * programme of one employer or health plan.
   */
  structuredPayersEnabled?: boolean
  insurerOptions?: string[]
  deploymentKey?: string
  /** Where the website shows the check (`places.ts`). */
  epLocation?: Place
  onContinue?: () => void
  /** Only called within the health history. */
  onSkip?: () => void
}

/** What only the new version takes, too. */
export interface NewerProps {
  trackGenericEvent?: (event: string) => void
  /** Whether the applicant has already consented that the insurance may pay the programme. */
  aobAccepted?: boolean
  /** The plan that is proposed to people who have no insurance stored. */
  planName?: string
  deploymentName?: string
  /** What the website knows already. The check begins with it, until it has loaded these records itself. */
  hardcodedUser?: ApplicantUser
  hardcodedEligResponses?: EligibilityResponse[]
}
