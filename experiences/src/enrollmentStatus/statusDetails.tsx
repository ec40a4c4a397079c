import { Button } from '@zelto/components/buttons/Button'
import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/enrollment'
import { formatDate, parseISO } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { type ComponentProps, type ComponentType } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { getWording } from './getWording'
import { LabelCards } from './LabelCards'
import { findCriterionLabels, canAnswersBeCorrected, findReasonLabels } from './labels'
import { Paragraph } from './Paragraph'

const styles = StyleSheet.create({ belowText: { marginTop: 24 } })

export interface StatusDetailsProps extends Omit<EnrollmentStatusProps, 'status' | 'deploymentKey'> {
  /** Called by the button with which disqualified applicants correct their answers. */
  onInfoCalloutButtonPress?: () => void
  /** Called by the button with which applicants go on although they are on a waitlist or not covered. */
  onContinueButtonPress?: () => void
}

const InfoCallout = (props: ComponentProps<typeof Callout>) => (
  <Callout intent="info" {...props} style={styles.belowText} />
)

const Prelaunch = ({ deployment, goLiveDate }: StatusDetailsProps) => {
  const language = textLanguage(useIntl())
  const goLiveDateString = formatDate(parseISO(goLiveDate), 'MMMM d, yyyy', language)
  return (
    <>
      {deployment && goLiveDateString && (
        <Paragraph
          message={{
            message: messages.deploymentOfferingStartingOnDate,
            values: { deployment, goLiveDateString },
          }}
        />
      )}
      <Paragraph message={messages.prelaunchWillReachOut} />
    </>
  )
}

const Waitlisted = ({ deployment }: StatusDetailsProps) => (
  <Paragraph
    message={
      deployment
        ? { message: messages.deploymentLimitedAllSpotsHaveBeenFilled, values: { deployment } }
        : messages.weWillReachOutWaitlist
    }
  />
)

const SoftWaitlisted = ({ onContinueButtonPress, ...props }: StatusDetailsProps) => (
  <>
    <Waitlisted {...props} />
    <Button
      intent="secondary"
      labelMessage={messages.continue}
      onPress={onContinueButtonPress}
      style={styles.belowText}
    />
  </>
)

const NotQualified = ({ deployment, nonQualifications = [], onContinueButtonPress }: StatusDetailsProps) => {
  const criteria = findCriterionLabels(nonQualifications)
  return (
    <>
      {deployment && criteria.length > 0 && (
        <>
          <Paragraph message={{ message: messages.criteriaHeader, values: { payerName: deployment } }} />
          <LabelCards labels={criteria} />
        </>
      )}
      <InfoCallout
        title={messages.whatShouldIDo}
        description={messages.criteriaFooter}
        secondaryActionProps={{
          labelMessage: messages.continue,
          testID: 'enrollment-status-Continue-button',
          onPress: onContinueButtonPress,
        }}
      />
    </>
  )
}

const Disqualified = ({
  disqualifications = [],
  isReferral = false,
  onInfoCalloutButtonPress,
}: StatusDetailsProps) => {
  const reasons = findReasonLabels(disqualifications)
  return (
    <>
      {reasons.length > 0 && (
        <>
          <Paragraph message={getWording('receivedInfoAndDisqualifying', { isReferral })} />
          <LabelCards labels={reasons} />
        </>
      )}
      <Paragraph message={getWording('disqualifiedWeApologize', { isReferral })} />
      <Paragraph message={getWording('thankYouWellWishes', { isReferral })} />
      {canAnswersBeCorrected(disqualifications) && (
        <InfoCallout
          title={getWording('madeAMistakeQuestion', { isReferral })}
          description={getWording('ifYouBelieve', { isReferral })}
          secondaryActionProps={{
            labelMessage: messages.editApplication,
            testID: 'enrollment-status-Edit Application-button',
            onPress: onInfoCalloutButtonPress,
          }}
        />
      )}
    </>
  )
}

type Details = ComponentType<StatusDetailsProps>

/** What `EnrollmentStatusScreen` shows below its heading, by the status of the application. */
export const statusDetails: Partial<Record<string, Details>> & { disqualified: Details } = {
  prelaunch: Prelaunch,
  waitlisted: Waitlisted,
  soft_waitlisted: SoftWaitlisted,
  not_qualified: NotQualified,
  disqualified: Disqualified,
}
