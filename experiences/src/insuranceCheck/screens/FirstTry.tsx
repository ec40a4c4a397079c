/*
 * Collects the insurance values in a form and hands them to `onSubmit`, without saving them
 * itself. Two flags derived from the props steer the screen: `needsConsent` adds the consent to
 * the validation, and `canSkip` decides on the skip button and, in the new version, on the width
 * of the submit button. The page view and both buttons use the same path.
 */
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/messages'
import { type Tracking } from '../CheckProps'
import { consentErrors, coverageErrors } from '../entryErrors'
import { type CoverageValues } from '../entryValues'
import { ButtonRow } from '../parts/ButtonRow'
import { EntryForm } from '../parts/EntryForm'
import { Screen } from '../parts/Screen'
import { SkipButton, useMainIntent } from '../parts/TrackedButton'
import { usePageView } from '../parts/usePageView'
import { IN_BASIC_INFORMATION, ON_ITS_OWN, type Place } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'
import { CoverageInput } from './CoverageInput'
import { FirstTryIntroduction, FirstTryNotes } from './FirstTryTexts'

const PATH = '/input'

interface Props extends Tracking {
  initialValues: CoverageValues
  insurerOptions: string[]
  /** Whether the applicant comes through an employer or a health plan. Others need no insurance. */
  hasSponsor: boolean
  /** Whether the portal has an insurance of the applicant. */
  hasCoverage: boolean
  /**
   * Used only in the introduction.
   */
  deploymentName?: string
  /** Where the website shows the check. */
  epLocation?: Place
  /** Whether the values are being saved. */
  isLoading: boolean
  onSubmit: (values: CoverageValues) => unknown
  onSkip: () => void
}

/** Asks for the insurance. */
export const FirstTry = ({
  initialValues,
  insurerOptions,
  hasSponsor,
  hasCoverage,
  deploymentName,
  epLocation,
  isLoading,
  onSubmit,
  onSkip,
  ...tracking
}: Props) => {
  const isOldVersion = useIsOldVersion()
  // With a sponsor, or in the old version, a missing consent doesn't keep the form from being
  // submitted.
  const needsConsent = !isOldVersion && !hasSponsor
  // On a page of its own, nothing follows the check.
  const canSkipOldVersion =
    epLocation !== ON_ITS_OWN && (!hasSponsor || hasCoverage || epLocation === IN_BASIC_INFORMATION)
  // In the old version, somebody with a sponsor but no stored coverage can't skip in the health
  // history, but can in the basic information. Without an `epLocation`, the check doesn't count as
  // being on its own page. The new version looks only at the sponsor.
  const canSkip = isOldVersion ? canSkipOldVersion : !hasSponsor
  const newWidth = canSkip ? 150 : 'wide'
  const intent = useMainIntent()
  usePageView(PATH, tracking)
  return (
    <Screen>
      <FirstTryIntroduction {...{ hasSponsor, deploymentName }} />
      <EntryForm
        initialValues={initialValues}
        validate={(values: CoverageValues) => ({
          ...coverageErrors(values),
          ...(needsConsent && consentErrors(values)),
        })}
        onSubmit={(values: CoverageValues) => {
          // The click is reported before the values are handed on, so it counts even if saving
          // fails afterwards.
          tracking.trackButtonClicked(PATH, 'Submit')
          return onSubmit(values)
        }}
      >
        <CoverageInput insurerOptions={insurerOptions} />
        <FirstTryNotes hasSponsor={hasSponsor} />
        <ButtonRow>
          <SubmitButton
            intent={intent}
            width={isOldVersion ? undefined : newWidth}
            loading={isLoading}
            labelMessage={messages.next}
            testID="primaryInsuranceSubmitButton"
          />
          {canSkip && (
            <SkipButton {...tracking} path={PATH} onPress={onSkip} testID="primaryInsuranceBackButton" />
          )}
        </ButtonRow>
      </EntryForm>
    </Screen>
  )
}
