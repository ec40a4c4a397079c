/*
 * Builds the web portals' page for three statuses, "waitlisted", "soft_waitlisted" and
 * "prelaunch". They share the title, and differ only in the explanation inside the notice.
 */
import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { getWording } from './getWording'
import { ProgressWText } from './ProgressWText'
import { LargeText, Page, Title } from './revampParts'

type Props = Pick<EnrollmentStatusProps, 'status' | 'deployment' | 'goLiveDate' | 'isReferral'>

/**
 * Picks the most specific text for which the values are there, since the texts that name the payer
 * or the date need them filled in.
 */
const getExplanation = ({ status, deployment, goLiveDate }: Props): KitMessage => {
  if (!deployment) return messages.weWillReachOutWaitlist
  // The date counts only before a launch: "prelaunch" with a date names the payer and the day,
  // while "prelaunch" without one, or "waitlisted" with one, gets the text about limited places.
  return status === 'prelaunch' && goLiveDate
    ? [messages.pausedDeploymentWaitList, { deployment, goLiveDate }]
    : [messages.waitListCapped, { deployment }]
}

/** For applicants who have to wait until the programme starts at their payer, or has room for them. */
export const WaitList = ({ isReferral = false, ...rest }: Props) => (
  <Page>
    <ProgressWText />
    <Title text={messages.addedToWaitlist} />
    <Notification
      title={getWording('thankYouForInterest', { isReferral })}
      description={getExplanation(rest)}
    />
    <LargeText text={messages.weWillReachOutWaitlist} />
  </Page>
)
