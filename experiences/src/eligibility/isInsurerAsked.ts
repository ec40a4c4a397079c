import { type ContextType } from 'react'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import { type RoviviHistoryContext } from '../contexts/RoviviHistoryContext'

type Applicant = Pick<ContextType<typeof RoviviHistoryContext>, 'opsTasks' | 'earlyQualification'>

/** Referrals by somebody outside the programme. */
const EXTERNAL_REFERRAL_PREFIX = 'ext_'

/**
 * Whether the insurer is asked if it pays for this applicant. That is so for people who come through an employer or a health
 * plan, but not for those who come by themselves or through an external referral.
 */
export const isInsurerAsked = ({ opsTasks, earlyQualification }: Applicant) => {
  // "DTP" stands for "direct to patient".
  const comesDirectly = opsTasks?.deployment?.deploymentKey === DTP_DEPLOYMENT_KEY
  const isReferred = !!earlyQualification?.referralChannelOptOther?.startsWith(EXTERNAL_REFERRAL_PREFIX)
  return !comesDirectly && !isReferred
}
