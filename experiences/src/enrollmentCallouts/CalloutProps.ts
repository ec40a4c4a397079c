import { type LabOrder } from '@zelto/utils/labOrder'
import { type ReactNode } from 'react'
import { type useCallInfo } from '../scheduling/useCallInfo'
import { type ApplicantProgress } from './applicantProgress'

/** The properties of all callouts. Each callout reads only those that it needs. */
export interface CalloutProps extends Partial<ApplicantProgress> {
  /** Whether the insurance covers the treatment: "Eligible", or any other text if it doesn't. Absent without an answer. */
  eligibilityOutcome?: string | null
  /** Opens a page by its path, such as "/enrollment/find-a-lab". */
  pushLink?: (path: string) => void
  // These two belong to the modal in which websites show the details of a call. Phones have a screen for them.
  setModalContent?: (content: ReactNode) => void
  setModalVisible?: (isVisible: boolean) => void
  /** Whether this is the phone's app, which may also run in a browser. There, callouts have no description. */
  isMobile?: boolean
  /** The page of the programme's own calendar on which the visit to a provider is booked. */
  hpVisitUrl?: string
  labOrder?: LabOrder
  /** The scheduled call that the callout is about. Absent until it is loaded. */
  call?: Partial<ReturnType<typeof useCallInfo>>
}
