import { type LabOrder } from '@zelto/utils/labOrder'
import { type ReactNode } from 'react'
import { type useCallInfo } from '../scheduling/useCallInfo'
import { type CalloutFacts } from './calloutFacts'

/** What a callout may get. Each reads only some of it. */
export interface CalloutProps extends Partial<CalloutFacts> {
  /** Leads to a path, such as "/enrollment/find-a-lab". */
  pushLink?: (path: string) => void
  // Only websites have a modal for the details of a call.
  setModalContent?: (content: ReactNode) => void
  setModalVisible?: (isVisible: boolean) => void
  /** Phones show only the titles. The app in a browser is the phone's app, too. */
  isMobile?: boolean
  /** Where the programme's own calendar books the visit. */
  hpVisitUrl?: string
  labOrder?: LabOrder
  /** What is known of the call that the callout is about. */
  call?: Partial<ReturnType<typeof useCallInfo>>
}
