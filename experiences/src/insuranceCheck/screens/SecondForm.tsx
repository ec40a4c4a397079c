import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/enrollment'
import { type Tracking } from '../CheckProps'
import { entryErrors } from '../entryErrors'
import { type EntryValues } from '../entryValues'
import { ButtonRow } from '../parts/ButtonRow'
import { EntryForm } from '../parts/EntryForm'
import { InsuranceHeading2 } from '../parts/headings'
import { Introduction } from '../parts/Paragraph'
import { Screen } from '../parts/Screen'
import { SkipButton, useMainIntent } from '../parts/TrackedButton'
import { usePageView } from '../parts/usePageView'
import { ON_ITS_OWN, type Place } from '../places'
import { CoverageInput } from './CoverageInput'
import { UserInput } from './UserInput'

const PATH = '/troubleshooting/input'

interface Props extends Tracking {
  initialValues: Partial<EntryValues>
  /** The insurers to choose from. */
  insurerOptions: string[]
  /** Where the website shows the check. */
  place?: Place
  onSubmit: (values: EntryValues) => unknown
  onSkip: () => void
}

/** Asks for the insurance again, and for the insured person. Shown after the insurer has refused the first entry. */
export const SecondForm = ({
  initialValues,
  insurerOptions,
  place,
  onSubmit,
  onSkip,
  ...tracking
}: Props) => {
  const submitIntent = useMainIntent()
  usePageView(PATH, tracking)
  return (
    <Screen>
      <InsuranceHeading2 message={messages.insuranceFormHeader} />
      <Introduction message={messages.primaryInsuranceEntry} />
      <EntryForm
        initialValues={initialValues}
        validate={entryErrors}
        onSubmit={(values: EntryValues) => {
          tracking.trackButtonClicked(PATH, 'Submit')
          return onSubmit(values)
        }}
      >
        <UserInput />
        <CoverageInput insurerOptions={insurerOptions} />
        <ButtonRow>
          {/* The websites' tests know the button by this id, although it doesn't lead back. */}
          <SubmitButton
            intent={submitIntent}
            labelMessage={messages.next}
            testID="primaryInsuranceBackButton"
          />
          {place !== ON_ITS_OWN && <SkipButton {...tracking} path={PATH} onPress={onSkip} />}
        </ButtonRow>
      </EntryForm>
    </Screen>
  )
}
