/*
 * Maps an application's standing to the component that explains it, in a table whose entries all
 * take the same props, so a page can render whichever entry it finds without knowing what that one
 * reads. The waiting standings choose their wording by whether a deployment name and a date are
 * known. The refusals first turn their codes into labels, list them only if there are some, and
 * may end with a button whose handler comes in through the props.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/enrollment'
import { formatDate, parseISO } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { type ComponentProps, type ComponentType } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import { addressed } from './addressed'
import { type EnrollmentStatusProps } from './EnrollmentStatusProps'
import { LabelCards } from './LabelCards'
import { criterionLabels, isOpenToEdits, reasonLabels } from './labels'
import { Paragraph } from './Paragraph'

const styles = StyleSheet.create({ apart: { marginTop: 24 } })

/**
 * Continue buttons call `onContinueButtonPress`, while `onInfoCalloutButtonPress` serves only the
 * button for editing a refused application.
 */
export interface StandingProps extends Omit<EnrollmentStatusProps, 'status' | 'deploymentKey'> {
  onInfoCalloutButtonPress?: () => void
  onContinueButtonPress?: () => void
}

/**
 * The style follows the spread, so the margin wins over a style that is passed in, whereas
 * `intent` precedes it and can be replaced.
 */
const Offer = (props: ComponentProps<typeof Callout>) => (
  <Callout intent="info" {...props} style={styles.apart} />
)

const Prelaunch = ({ deployment, goLiveDate }: StandingProps) => {
  const language = textLanguage(useIntl())
  // In English this gives a text such as "March 1, 2025". An empty result drops only the sentence
  // that names the date.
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

const Waitlisted = ({ deployment }: StandingProps) => (
  <Paragraph
    message={
      deployment
        ? { message: messages.deploymentLimitedAllSpotsHaveBeenFilled, values: { deployment } }
        : messages.weWillReachOutWaitlist
    }
  />
)

/**
 * Takes out the button's handler and hands on the rest, so both kinds of waitlist keep the same
 * wording.
 */
const SoftWaitlisted = ({ onContinueButtonPress, ...props }: StandingProps) => (
  <>
    <Waitlisted {...props} />
    <Button
      intent="secondary"
      labelMessage={messages.continue}
      onPress={onContinueButtonPress}
      style={styles.apart}
    />
  </>
)

/**
 * The header above the criteria names the deployment, so without one the list is left out even if
 * there are criteria. The offer below is shown regardless.
 */
const NotQualified = ({ deployment, nonQualifications = [], onContinueButtonPress }: StandingProps) => {
  // The labels are counted rather than the codes, so that no header stands above an empty list.
  const criteria = criterionLabels(nonQualifications)
  return (
    <>
      {deployment && criteria.length > 0 && (
        <>
          <Paragraph message={{ message: messages.criteriaHeader, values: { payerName: deployment } }} />
          <LabelCards labels={criteria} />
        </>
      )}
      <Offer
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

/**
 * The offer to edit depends on the codes themselves, not on the labels, so it doesn't need a list
 * of reasons above it.
 */
const Disqualified = ({
  disqualifications = [],
  isReferral = false,
  onInfoCalloutButtonPress,
}: StandingProps) => {
  const reasons = reasonLabels(disqualifications)
  return (
    <>
      {reasons.length > 0 && (
        <>
          <Paragraph message={addressed('receivedInfoAndDisqualifying', isReferral)} />
          <LabelCards labels={reasons} />
        </>
      )}
      <Paragraph message={addressed('disqualifiedWeApologize', isReferral)} />
      <Paragraph message={addressed('thankYouWellWishes', isReferral)} />
      {isOpenToEdits(disqualifications) && (
        <Offer
          title={addressed('madeAMistakeQuestion', isReferral)}
          description={addressed('ifYouBelieve', isReferral)}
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

/**
 * A lookup by any string may find nothing. The table's type requires `disqualified`, which gives
 * callers a fallback that is sure to exist.
 */
type Details = ComponentType<StandingProps>

/** What a page says of each standing. Any other one counts as "disqualified". */
export const standingDetails: Partial<Record<string, Details>> & { disqualified: Details } = {
  prelaunch: Prelaunch,
  waitlisted: Waitlisted,
  soft_waitlisted: SoftWaitlisted,
  not_qualified: NotQualified,
  disqualified: Disqualified,
}
