import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { ProgressWText } from './ProgressWText'
import { Page, Title } from './revampParts'

/** For applicants who can be treated. Those who come without a payer ("DTP") may go on, too, but aren't covered. */
export const Qualified = ({ deploymentKey }: Pick<EnrollmentStatusProps, 'deploymentKey'>) => {
  const isCovered = deploymentKey !== DTP_DEPLOYMENT_KEY
  return (
    <Page>
      <ProgressWText />
      <Title text={isCovered ? messages.goodNews : messages.thanksForSubmittingV2} />
      <Notification
        variant="success"
        iconName="shield-check"
        title={isCovered ? messages.fullyCovered : messages.mayContinue}
      />
    </Page>
  )
}
