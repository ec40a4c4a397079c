import { CalendarCheck, CalendarScheduled } from '@zelto/icons/handDrawn/scheduling'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import {
  type CalloutButton,
  downloadLabOrder,
  findLab,
  openCalendar,
  scheduleIntakeCall,
  scheduleVisit,
  viewCallDetails,
} from './calloutButtons'
import { type CalloutProps } from './CalloutProps'

// The portal's statuses, in lower case.
const ELIGIBLE_STATUS = 'eligible'
const LABS_NOT_RECEIVED = ['open']
const LABS_RECEIVED = ['closed']
const HP_SCHEDULED = ['scheduled']
const HP_NOT_SCHEDULED = ['missed', 'canceled']
const HP_COMPLETE = ['completed', 'complete', 'incomplete']

// The portal sends null for a status that isn't set yet.
const isIn = (statuses: string[], status?: string | null) =>
  !!status && statuses.includes(status.toLowerCase())
const isEligible = ({ eligibilityOutcome }: CalloutProps) => isIn([ELIGIBLE_STATUS], eligibilityOutcome)
const isVisit = (statuses: string[]) => (props: CalloutProps) => isIn(statuses, props.hpVisitStatus)
const areLabs = (statuses: string[]) => (props: CalloutProps) => isIn(statuses, props.labsStatus)
const isVisitComplete = isVisit(HP_COMPLETE)
export const isVisitScheduled = isVisit(HP_SCHEDULED)
const areLabsReceived = areLabs(LABS_RECEIVED)
export const areLabsMissing = areLabs(LABS_NOT_RECEIVED)
const isCallBooked = ({ call }: CalloutProps) => call?.hasUpcomingCall
/** After a failure nobody knows whether there is a call. */
const isCallMissing = ({ call }: CalloutProps) => call && !call.hasFailed

export interface CalloutRow {
  when: (props: CalloutProps) => boolean | undefined
  intent: 'success' | 'warning'
  title: MessageDescriptor
  description: MessageDescriptor
  icon?: LegacyIcon
  /** At most two. */
  buttons?: CalloutButton[]
}

const visitComplete = {
  intent: 'success',
  title: messages.hpVisitComplete,
  description: messages.hpVisitCompleteDetails,
} as const
const visitScheduled = {
  intent: 'success',
  title: messages.hpVisitScheduled,
  description: messages.hpMeetWithProvider,
} as const
const visitNotScheduled = {
  intent: 'warning',
  title: messages.hpVisitNotScheduled,
  description: messages.hpMeetWithProvider,
} as const

/** What each callout says. The first row that applies counts; if there is none, the callout stays away. */
export const calloutRows = {
  basicInformation: [
    {
      when: () => true,
      intent: 'success',
      title: messages.basicInformationComplete,
      description: messages.basicInformationCompleteDetails,
    },
  ],
  intakeCall: [
    {
      when: ({ isIntakeCallComplete }) => isIntakeCallComplete,
      intent: 'success',
      icon: CalendarCheck,
      title: messages.intakeIsComplete,
      description: messages.thankYouForSpeakingWithYourEnrollmentAdvisor,
    },
    {
      when: isCallBooked,
      intent: 'success',
      icon: CalendarScheduled,
      title: messages.intakeIsScheduled,
      description: messages.haveQuestionsGetAnswered,
      buttons: [viewCallDetails],
    },
    {
      when: isCallMissing,
      intent: 'warning',
      title: messages.intakeNotScheduled,
      description: messages.haveQuestionsGetAnswered,
      buttons: [scheduleIntakeCall],
    },
  ],
  roviviHistory: [
    {
      when: ({ complete }) => complete,
      intent: 'success',
      title: messages.roviviHistoryComplete,
      description: messages.roviviHistoryCompleteDetails,
    },
  ],
  eligibility: [
    {
      when: isEligible,
      intent: 'success',
      title: messages.eligibilityReponseEligible,
      description: messages.eligibilityReponseEligibleDetails,
    },
    {
      when: ({ eligibilityOutcome }) => !!eligibilityOutcome,
      intent: 'warning',
      title: messages.eligibilityResponseIneligible,
      description: messages.eligibilityResponseIneligibleDetails,
    },
  ],
  /** A visit that is booked at the scheduling service. */
  visitCall: [
    { when: ({ isHPComplete }) => isHPComplete, ...visitComplete, icon: CalendarCheck },
    { when: isCallBooked, ...visitScheduled, icon: CalendarScheduled, buttons: [viewCallDetails] },
    // Its task may still be open.
    { when: isVisitComplete, ...visitComplete, icon: CalendarCheck },
    { when: isCallMissing, ...visitNotScheduled, buttons: [scheduleVisit] },
  ],
  /** A visit that is booked in the programme's own calendar. */
  visit: [
    { when: isVisitComplete, ...visitComplete },
    { when: isVisitScheduled, ...visitScheduled },
    { when: isVisit(HP_NOT_SCHEDULED), ...visitNotScheduled, buttons: [openCalendar] },
  ],
  labs: [
    {
      when: areLabsReceived,
      intent: 'success',
      title: messages.labsReceived,
      description: messages.labsReceivedDetails,
    },
    {
      when: areLabsMissing,
      intent: 'warning',
      title: messages.labsNotReceived,
      description: messages.labsNotReceivedDetails,
      buttons: [findLab, downloadLabOrder],
    },
  ],
  finalApproval: [
    {
      when: props =>
        isVisitComplete(props) &&
        areLabsReceived(props) &&
        isEligible(props) &&
        !props.isApproved &&
        props.deploymentKey !== DTP_DEPLOYMENT_KEY,
      intent: 'warning',
      title: messages.fmaNotApproved,
      description: messages.fmaNotApprovedDetails,
    },
  ],
} satisfies Record<string, CalloutRow[]>
