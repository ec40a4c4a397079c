import { type PortalPdf } from '@zelto/utils/labOrder'
import { type ReactNode } from 'react'
import { type ActionListEntry } from '../actions/SingleAction'
import { type EnrollmentContextValue } from '../contexts/EnrollmentContext'
import { type Requests } from '../contexts/RequestContext'

export interface EnrollmentCalloutsProps {
  enrollment: EnrollmentContextValue
  epGet: Requests['epGet']
  /** Loads a PDF of the enrollment portal. If it is missing, the lab order isn't offered. */
  epGetPdf?: (path: string) => Promise<PortalPdf>
  /** The applicant's cards on Today. Each new array has the insurance loaded again. */
  retrievedActions: ActionListEntry[]
  isRetrievingActions: boolean
  // Either of these two hides the callout of the intake call.
  isSkippingIntakeCall?: boolean
  isAcceleratedOnboarding?: boolean
  /** Adds callouts for the steps that the streamlined enrollment begins with. */
  showStreamlinedEnrollment?: boolean
  showLabOrderDownload?: boolean
  /** Whether the visit to a provider ("HP") is booked at Calendly, and not in the programme's own calendar. */
  showCalendlyForHP?: boolean
  locale?: string
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
  /** The time of the last refresh. Another time has the scheduled calls loaded again. */
  lastRefreshed?: number | null
  /** Opens a page by its path, such as "/enrollment/find-a-lab". */
  pushLink: (path: string) => void
  // These two belong to the modal in which websites show the details of a call. Phones have a screen for them.
  setModalContent?: (content: ReactNode) => void
  setModalVisible?: (isVisible: boolean) => void
  /** Whether this is the phone's app, which may also run in a browser. There, callouts have no description. */
  isMobile?: boolean
  /** Called once, when the callouts replace the spinner. */
  doneLoading?: () => void
}
