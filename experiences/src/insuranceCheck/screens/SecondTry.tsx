/*
 * Shows a form for the insured person and the insurance, filled in beforehand, and passes its
 * values to `onSubmit`. The starting values come from an earlier entry or else from the stored
 * user and coverage. `entryErrors` validates the fields of `UserInput` and `CoverageInput`
 * together, since both stand in the same form.
 */
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/enrollment'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { type Tracking } from '../CheckProps'
import { entryErrors } from '../entryErrors'
import { type EntryValues, startingEntry } from '../entryValues'
import { ButtonRow } from '../parts/ButtonRow'
import { EntryForm } from '../parts/EntryForm'
import { InsuranceHeading2 } from '../parts/headings'
import { Introduction } from '../parts/Paragraph'
import { Screen } from '../parts/Screen'
import { SkipButton } from '../parts/TrackedButton'
import { usePageView } from '../parts/usePageView'
import { type Place, ON_ITS_OWN } from '../places'
import { useVersion } from '../versions'
import { CoverageInput } from './CoverageInput'
import { UserInput } from './UserInput'

const PATH = '/troubleshooting/input'

/**
 * `entry` replaces the values from `user` and `coverage` as a whole. A field that is missing in it
 * isn't filled in from them.
 */
interface Props extends Tracking {
  user: ApplicantUser
  coverage: Coverage
  insurerOptions: string[]
  /** What was submitted here and couldn't be stored. */
  entry?: Partial<EntryValues>
  /**
   * If this is `ON_ITS_OWN`, there is no skip button, even with `onSkip`.
   */
  epLocation?: Place
  onSubmit: (values: EntryValues) => unknown
  /**
   * Without this handler the skip button is left out in every place.
   */
  onSkip?: () => void
}

/** Asks for the insurance once more, and for who is insured. */
export const SecondTry = ({
  user,
  coverage,
  insurerOptions,
  entry,
  epLocation,
  onSubmit,
  onSkip,
  ...tracking
}: Props) => {
  const { intent } = useVersion()
  usePageView(PATH, tracking)
  return (
    <Screen>
      <InsuranceHeading2 message={messages.insuranceFormHeader} />
      <Introduction message={messages.primaryInsuranceEntry} />
      <EntryForm
        initialValues={entry ?? startingEntry(user, coverage)}
        validate={entryErrors}
        onSubmit={(values: EntryValues) => {
          // Recorded before the values are handed on, so the click counts even if `onSubmit`
          // fails.
          tracking.trackButtonClicked(PATH, 'Submit')
          // Returned so that the form receives the promise, if `onSubmit` gives one.
          return onSubmit(values)
        }}
      >
        <UserInput />
        <CoverageInput insurerOptions={insurerOptions} />
        <ButtonRow>
          {/* Tests find the button by this name, although it leads on. */}
          <SubmitButton intent={intent} labelMessage={messages.next} testID="primaryInsuranceBackButton" />
          {onSkip && epLocation !== ON_ITS_OWN && <SkipButton {...tracking} path={PATH} onPress={onSkip} />}
        </ButtonRow>
      </EntryForm>
    </Screen>
  )
}
