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
import { type Place } from '../places'
import { useIsV1 } from '../useIsV1'
import { canSkipFirstForm } from './canSkipFirstForm'
import { CoverageInput } from './CoverageInput'
import { FirstFormIntroduction, FirstFormNotes } from './FirstFormTexts'

const PATH = '/input'

interface Props extends Tracking {
  /** Whether the applicant comes through an employer or a health plan. */
  hasSponsor: boolean
  /** Whether an insurance of the applicant is already stored. */
  hasCoverage: boolean
  /** Where the website shows the check. */
  place?: Place
  initialValues: CoverageValues
  /** The insurers to choose from. */
  insurerOptions: string[]
  deploymentName?: string
  isSaving: boolean
  onSubmit: (values: CoverageValues) => unknown
  onSkip: () => void
}

/** Asks for the applicant's insurance. Looks different in the two versions of the check (`useIsV1.ts`). */
export const FirstForm = ({
  initialValues,
  insurerOptions,
  hasSponsor,
  hasCoverage,
  deploymentName,
  place,
  isSaving,
  onSubmit,
  onSkip,
  ...tracking
}: Props) => {
  const isV1 = useIsV1()
  const canSkip = canSkipFirstForm({ hasSponsor, hasCoverage, place, isV1 })
  const needsConsent = !isV1 && !hasSponsor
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
  // Without "Skip" beside it, the button of V2 is as wide as the form.
  const v2Width = canSkip ? 150 : 'wide'

  return (
    <Screen>
      <FirstFormIntroduction hasSponsor={hasSponsor} deploymentName={deploymentName} />
      <EntryForm initialValues={initialValues} validate={validate} onSubmit={submit}>
        <CoverageInput insurerOptions={insurerOptions} />
        <FirstFormNotes hasSponsor={hasSponsor} />
        <ButtonRow>
          <SubmitButton
            intent={submitIntent}
            width={isV1 ? undefined : v2Width}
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
