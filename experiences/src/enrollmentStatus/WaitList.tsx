import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { addressed } from './addressed'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { ProgressWText } from './ProgressWText'
import { LargeText, Page, Title } from './revampParts'

type Props = Pick<EnrollmentStatusProps, 'status' | 'deployment' | 'goLiveDate' | 'isReferral'>

const reasonOf = ({ status, deployment, goLiveDate }: Props): KitMessage => {
  if (!deployment) return messages.weWillReachOutWaitlist
  return status === 'prelaunch' && goLiveDate
    ? [messages.pausedDeploymentWaitList, { deployment, goLiveDate }]
    : [messages.waitListCapped, { deployment }]
}

export const WaitList = ({ isReferral = false, ...rest }: Props) => (
  <Page>
    <ProgressWText />
    <Title text={messages.addedToWaitlist} />
    <Notification title={addressed('thankYouForInterest', isReferral)} description={reasonOf(rest)} />
    <LargeText text={messages.weWillReachOutWaitlist} />
  </Page>
)
