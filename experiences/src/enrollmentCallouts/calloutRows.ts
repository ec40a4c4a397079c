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
import {
  areLabsMissing,
  areLabsReceived,
  isEligible,
  isVisitComplete,
  isVisitMissed,
  isVisitScheduled,
} from './stepStatuses'

const isCallBooked = ({ call }: CalloutProps) => !!call?.hasUpcomingCall
/** False if the call couldn't be loaded: it may be booked, and nobody is to book a second one. */
const isCallUnbooked = ({ call }: CalloutProps) => !!call && !call.hasFailed && !call.hasUpcomingCall

export interface CalloutRow {
  /** The condition for this row. */
  when: (props: CalloutProps) => boolean | undefined
  intent: 'success' | 'warning'
  title: MessageDescriptor
  description: MessageDescriptor
  icon?: LegacyIcon
  /** At most two: a callout has no room for more. */
  buttons?: CalloutButton[]
}

// The callout of the visit to a provider ("HP") has the same texts for both calendars in which it can be booked.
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

/** What each callout says. It shows the first of its rows whose condition holds; if there is none, there is no callout. */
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
      when: isCallUnbooked,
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
      when: ({ eligibilityOutcome }) => isEligible(eligibilityOutcome),
      intent: 'success',
      title: messages.eligibilityReponseEligible,
      description: messages.eligibilityReponseEligibleDetails,
    },
    {
      // Any other outcome, also a pending one. The text says that the coverage is being looked into.
      when: ({ eligibilityOutcome }) => !!eligibilityOutcome,
      intent: 'warning',
      title: messages.eligibilityResponseIneligible,
      description: messages.eligibilityResponseIneligibleDetails,
    },
  ],
  /** A visit to a provider that is booked at the scheduling service Calendly. */
  calendlyVisit: [
    { when: ({ isHPComplete }) => isHPComplete, ...visitComplete, icon: CalendarCheck },
    { when: isCallBooked, ...visitScheduled, icon: CalendarScheduled, buttons: [viewCallDetails] },
    // The visit may be over although the task for it (`isHPComplete`) is still open.
    { when: ({ hpVisitStatus }) => isVisitComplete(hpVisitStatus), ...visitComplete, icon: CalendarCheck },
    { when: isCallUnbooked, ...visitNotScheduled, buttons: [scheduleVisit] },
  ],
  /** A visit to a provider that is booked in the programme's own calendar, ZeltoCal. */
  zeltoCalVisit: [
    { when: ({ hpVisitStatus }) => isVisitComplete(hpVisitStatus), ...visitComplete },
    { when: ({ hpVisitStatus }) => isVisitScheduled(hpVisitStatus), ...visitScheduled },
    {
      when: ({ hpVisitStatus }) => isVisitMissed(hpVisitStatus),
      ...visitNotScheduled,
      buttons: [openCalendar],
    },
  ],
  labs: [
    {
      when: ({ labsStatus }) => areLabsReceived(labsStatus),
      intent: 'success',
      title: messages.labsReceived,
      description: messages.labsReceivedDetails,
    },
    {
      when: ({ labsStatus }) => areLabsMissing(labsStatus),
      intent: 'warning',
      title: messages.labsNotReceived,
      description: messages.labsNotReceivedDetails,
      buttons: [findLab, downloadLabOrder],
    },
  ],
  /** Applicants who come without an employer or health plan ("DTP") don't wait for this approval. */
  finalApproval: [
    {
      when: ({ hpVisitStatus, labsStatus, eligibilityOutcome, isApproved, deploymentKey }) =>
        isVisitComplete(hpVisitStatus) &&
        areLabsReceived(labsStatus) &&
        isEligible(eligibilityOutcome) &&
        !isApproved &&
        deploymentKey !== DTP_DEPLOYMENT_KEY,
      intent: 'warning',
      title: messages.fmaNotApproved,
      description: messages.fmaNotApprovedDetails,
    },
  ],
} satisfies Record<string, CalloutRow[]>
