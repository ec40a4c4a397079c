import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/messages'
import { type Coverage } from '@zelto/wire/insurance'
import { type CheckProps, type NewerProps, type Tracking } from '../CheckProps'
import { consentErrors, coverageErrors } from '../entryErrors'
import { type CoverageValues, startingCoverage } from '../entryValues'
import { Box } from '../parts/Box'
import { ButtonRow } from '../parts/ButtonRow'
import { EntryForm } from '../parts/EntryForm'
import { InsuranceHeading2 } from '../parts/headings'
import { Introduction, Paragraph } from '../parts/Paragraph'
import { Screen } from '../parts/Screen'
import { SkipButton } from '../parts/TrackedButton'
import { usePageView } from '../parts/usePageView'
import { useVersion } from '../versions'
import { Consent } from './Consent'
import { CoverageInput } from './CoverageInput'

const PATH = '/input'

interface Props
  extends
    Tracking,
    Pick<CheckProps, 'isDTP' | 'epLocation'>,
    Pick<NewerProps, 'aobAccepted' | 'planName' | 'deploymentName'> {
  coverage: Coverage
  insurerOptions: string[]
  /** What was submitted here. Without it, the form begins with the stored coverage. */
  entry?: CoverageValues
  isLoading?: boolean
  onSubmit: (values: CoverageValues) => unknown
  onSkip?: () => void
}

/** Asks for the insurance. People who come by themselves (`isDTP`) read other texts, and have to consent to the payment. */
export const FirstTry = ({
  isDTP = false,
  insurerOptions,
  coverage,
  entry,
  isLoading,
  aobAccepted,
  planName,
  deploymentName = '',
  epLocation,
  onSubmit,
  onSkip,
  ...tracking
}: Props) => {
  const { formTexts, asksConsent, hasSkipButton, intent, isPanel } = useVersion()
  const { title, aboveFields, belowFields } = isDTP ? formTexts.direct : formTexts.enterprise
  const hasConsent = asksConsent && isDTP
  const hasSkip = !!onSkip && hasSkipButton({ isDTP, epLocation, coverage })
  const notes = belowFields.map(message => <Paragraph key={message.id} message={message} />)
  const hasNotesBox = !isPanel && notes.length > 0
  const panelButtonWidth = hasSkip ? 150 : 'wide'
  usePageView(PATH, tracking)
  return (
    <Screen>
      <InsuranceHeading2 message={title} />
      {aboveFields.map(message => (
        <Introduction key={message.id} message={message} values={{ deployment: deploymentName }} />
      ))}
      <EntryForm
        initialValues={entry ?? startingCoverage({ coverage, insurerOptions, planName, aobAccepted })}
        validate={(values: CoverageValues) => ({
          ...coverageErrors(values),
          ...(hasConsent && consentErrors(values)),
        })}
        onSubmit={(values: CoverageValues) => {
          tracking.trackButtonClicked(PATH, 'Submit')
          return onSubmit(values)
        }}
      >
        <CoverageInput insurerOptions={insurerOptions} />
        {hasConsent && <Consent />}
        {hasNotesBox ? <Box>{notes}</Box> : notes}
        <ButtonRow>
          <SubmitButton
            intent={intent}
            width={isPanel ? panelButtonWidth : undefined}
            loading={isLoading}
            labelMessage={messages.next}
            testID="primaryInsuranceSubmitButton"
          />
          {hasSkip && (
            <SkipButton {...tracking} path={PATH} onPress={onSkip} testID="primaryInsuranceBackButton" />
          )}
        </ButtonRow>
      </EntryForm>
    </Screen>
  )
}
