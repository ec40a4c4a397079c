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
import { FirstFormIntroduction, FirstFormNotes } from './FirstFormTexts'

const PATH = '/input'

interface Applicant {
  /** Whether the applicant comes through an employer or a health plan. Others can take part without an insurance. */
  hasSponsor: boolean
  /** Whether an insurance of the applicant is already stored. */
  hasCoverage: boolean
  /** Where the website shows the check. */
  epLocation?: Place
}

interface Props extends Tracking, Applicant {
  initialValues: CoverageValues
  /** The insurers to choose from. */
  insurerOptions: string[]
  deploymentName?: string
  isSaving: boolean
  onSubmit: (values: CoverageValues) => unknown
  onSkip: () => void
}

/**
 * Whether the old version of the check has a "Skip" button. People with a sponsor have to enter their insurance first, unless
 * their application has only begun.
 */
const canSkipOldVersion = ({ hasSponsor, hasCoverage, epLocation }: Applicant) => {
  // A page of its own has no next step to which somebody could skip.
  if (epLocation === ON_ITS_OWN) return false
  return !hasSponsor || hasCoverage || epLocation === IN_BASIC_INFORMATION
}

/** Asks for the applicant's insurance. */
export const FirstForm = ({
  initialValues,
  insurerOptions,
  hasSponsor,
  hasCoverage,
  deploymentName,
  epLocation,
  isSaving,
  onSubmit,
  onSkip,
  ...tracking
}: Props) => {
  const isOldVersion = useIsOldVersion()
  const canSkip = isOldVersion ? canSkipOldVersion({ hasSponsor, hasCoverage, epLocation }) : !hasSponsor
  const needsConsent = !isOldVersion && !hasSponsor
  const submitIntent = useMainIntent()
  usePageView(PATH, tracking)

  const validate = (values: CoverageValues) => ({
    ...coverageErrors(values),
    ...(needsConsent && consentErrors(values)),
  })
  const submit = (values: CoverageValues) => {
    tracking.trackButtonClicked(PATH, 'Submit')
    return onSubmit(values)
  }
  // Without "Skip" beside it, the button of the new version is as wide as the form.
  const newVersionWidth = canSkip ? 150 : 'wide'

  return (
    <Screen>
      <FirstFormIntroduction hasSponsor={hasSponsor} deploymentName={deploymentName} />
      <EntryForm initialValues={initialValues} validate={validate} onSubmit={submit}>
        <CoverageInput insurerOptions={insurerOptions} />
        <FirstFormNotes hasSponsor={hasSponsor} />
        <ButtonRow>
          <SubmitButton
            intent={submitIntent}
            width={isOldVersion ? undefined : newVersionWidth}
            loading={isSaving}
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
