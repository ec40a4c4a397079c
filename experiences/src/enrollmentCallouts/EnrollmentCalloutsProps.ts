import { type PortalPdf } from '@zelto/utils/labOrder'
import { type ReactNode } from 'react'
import { type ActionListEntry } from '../actions/SingleAction'
import { type EnrollmentContextValue } from '../contexts/EnrollmentContext'
import { type Requests } from '../contexts/RequestContext'

export interface EnrollmentCalloutsProps {
  enrollment: EnrollmentContextValue
  epGet: Requests['epGet']
  /** Gets a PDF of the portal. Without it nobody is offered the lab order. */
  epGetPdf?: (path: string) => Promise<PortalPdf>
  /** The applicant's cards. */
  retrievedActions: ActionListEntry[]
  isRetrievingActions: boolean
  isSkippingIntakeCall?: boolean
  isAcceleratedOnboarding?: boolean
  /** Chooses the order of the streamlined enrollment. */
  showStreamlinedEnrollment?: boolean
  showLabOrderDownload?: boolean
  /** The visit is booked at the scheduling service, in place of the programme's own calendar. */
  showCalendlyForHP?: boolean
  locale?: string
  env?: string
  /** Another time has the scheduled calls loaded anew. */
  lastRefreshed?: number | null
  /** Leads to a path, such as "/enrollment/find-a-lab". */
  pushLink: (path: string) => void
  // Only websites have a modal for the details of a call.
  setModalContent?: (content: ReactNode) => void
  setModalVisible?: (isVisible: boolean) => void
  /** Phones show only the titles. The app in a browser is the phone's app, too. */
  isMobile?: boolean
  /** Called once, when all that the first sight needs has come, or has failed. */
  doneLoading?: () => void
}
