import { type RestClient } from '@zelto/components/context/clients'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { type Rules } from './checkState'
import { type Place } from './places'

/** For every screen: paths such as "/input", and the English name of a button. */
export interface Tracking {
  trackPageViewed: (path: string) => void
  trackButtonClicked: (path: string, label: string) => void
}

/** What a portal gives to either version of the check. */
export interface CheckProps extends Tracking, Rules {
  zeltoId: string
  client: RestClient
  /** The insurers of the applicant's deployment are offered. Otherwise `insurerOptions` are. */
  structuredPayersEnabled?: boolean
  insurerOptions?: string[]
  deploymentKey?: string
  /** Where the portal shows the check. */
  epLocation?: Place
  onContinue?: () => void
  /** Only called within the health history. */
  onSkip?: () => void
}

/** What only the newer version takes. */
export interface NewerProps {
  trackGenericEvent?: (event: string) => void
  /** How the consent's checkbox is at first. */
  aobAccepted?: boolean
  /** The plan that is proposed to who has none yet. */
  planName?: string
  deploymentName?: string
  /** What is known already. What is loaded takes its place. */
  hardcodedUser?: ApplicantUser
  hardcodedEligResponses?: EligibilityResponse[]
}
