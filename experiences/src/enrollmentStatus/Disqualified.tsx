/*
 * Builds the web portals' page for disqualified applicants from the raw reason keys. The keys are
 * used twice: as labels to show, and to decide whether the notice with the edit button appears.
 */
import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { getWording } from './getWording'
import { canAnswersBeCorrected, findReasonLabels } from './labels'
import { Labels, Page, Questions, Title } from './revampParts'

interface Props extends Pick<EnrollmentStatusProps, 'deployment' | 'disqualifications' | 'isReferral'> {
  /**
   * Whether the notice appears depends on the reasons alone, not on whether this handler is given.
   */
  onEditApplication?: () => void
}

/** For applicants who can't be treated. */
export const Disqualified = ({
  deployment,
  disqualifications = [],
  isReferral = false,
  onEditApplication,
}: Props) => {
  // May be shorter than the keys: ['dqNewReason'] gives no label, so the card is left out, yet the
  // notice still shows because that key isn't an age reason.
  const labels = findReasonLabels(disqualifications)
  return (
    <Page>
      <Title text={messages.sorryCanNotProvideCare} />
      {deployment && labels.length > 0 && (
        <Labels text={messages.commitedToSaftey} iconName="alert-diamond" labels={labels} />
      )}
      {canAnswersBeCorrected(disqualifications) && (
        <Notification
          title={getWording('madeAMistakeQuestion', { isReferral })}
          description={isReferral ? messages.ifYouBelieveReferralV2 : messages.ifYouBelieveV2}
          action={{ text: messages.editApplication, onPress: onEditApplication }}
        />
      )}
      <Questions />
    </Page>
  )
}
