import { type ComponentType } from 'react'
import { GOVERNMENT_PAYER_DEPLOYMENT_KEY } from '../contentIds'
import { Disqualified } from './Disqualified'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { PellarReferralRequired } from './PellarReferralRequired'
import { Qualified } from './Qualified'
import { Unqual } from './Unqual'
import { WaitList } from './WaitList'

interface Props extends EnrollmentStatusProps {
  onEditApplication?: () => void
  onScheduleTimeWithAdvisor?: () => void
}

const PAGES: Partial<Record<string, ComponentType<Props>>> = {
  qualified: Qualified,
  waitlisted: WaitList,
  soft_waitlisted: WaitList,
  prelaunch: WaitList,
  not_qualified: Unqual,
  disqualified: Disqualified,
}

/**
 * The newer form of `EnrollmentStatusScreen`, for the web portals. It also has a page for the status "qualified", and shows
 * nothing for a status that it doesn't know.
 */
export const EnrollmentStatusScreenAppRevamp = (props: Props) => {
  const { status, deploymentKey } = props
  const StatusPage =
    deploymentKey === GOVERNMENT_PAYER_DEPLOYMENT_KEY ? PellarReferralRequired : PAGES[status]
  return StatusPage ? <StatusPage {...props} /> : null
}
