/*
 * Pairs each application status with a component for the details under the heading. All of them
 * accept the same props, so the screen can pick one by its status and render it without further
 * checks. The waiting statuses are written here, and the refusals come from modules of their own.
 */
import { Button } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/enrollment'
import { formatDate, parseISO } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { type ComponentType } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import { DisqualifiedDetails } from './DisqualifiedDetails'
import { type StatusDetailsProps } from './EnrollmentStatusProps'
import { NotQualifiedDetails } from './NotQualifiedDetails'
import { Paragraph } from './Paragraph'

const styles = StyleSheet.create({ button: { marginTop: 24 } })

const Prelaunch = ({ deployment, goLiveDate }: StatusDetailsProps) => {
  // Hooks must run on every render, so the language is read before anything depends on whether
  // there is a date.
  const language = textLanguage(useIntl())
  // Empty without a date, or if the date can't be read. The sentence is left out then.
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

/**
 * The sentence about filled spots needs the deployment's name. Without one, or with an empty one,
 * a general message takes its place.
 */
const Waitlisted = ({ deployment }: StatusDetailsProps) => (
  <Paragraph
    message={
      deployment
        ? { message: messages.deploymentLimitedAllSpotsHaveBeenFilled, values: { deployment } }
        : messages.weWillReachOutWaitlist
    }
  />
)

/**
 * Reuses the waitlist text and adds a way onward, so a change to `Waitlisted` shows here, too.
 */
const SoftWaitlisted = ({ onContinueButtonPress, ...props }: StatusDetailsProps) => (
  <>
    <Waitlisted {...props} />
    <Button
      intent="secondary"
      labelMessage={messages.continue}
      onPress={onContinueButtonPress}
      style={styles.button}
    />
  </>
)

/**
 * `disqualified` is the one key that the table must have, since it stands in for statuses without
 * an entry.
 */
type Details = ComponentType<StatusDetailsProps>

/** What `EnrollmentStatusScreen` shows below its heading, by the status of the application. */
export const statusDetails: Partial<Record<string, Details>> & { disqualified: Details } = {
  prelaunch: Prelaunch,
  waitlisted: Waitlisted,
  soft_waitlisted: SoftWaitlisted,
  not_qualified: NotQualifiedDetails,
  disqualified: DisqualifiedDetails,
}
