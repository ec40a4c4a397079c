import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/messages'
import { type Coverage } from '@zelto/wire/insurance'
import { type CheckProps, type NewerProps, type Tracking } from '../CheckProps'
import { consentErrors, coverageErrors } from '../entryErrors'
import { type CoverageValues, startingCoverage } from '../entryValues'
import { Box } from '../parts/Box'
import { ButtonRow } from '../parts/ButtonRow'
import { EntryForm } from '../parts/EntryForm'
import { InsuranceHeading2, InsuranceHeadingContainer } from '../parts/headings'
import { Introduction, Paragraph } from '../parts/Paragraph'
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
  /** What was submitted here, and isn't stored yet. */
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
  deploymentName = '',
  epLocation,
  onSubmit,
  onSkip,
  ...props
}: Props) => {
  const { formTexts, asksConsent, hasSkipButton, intent, isCard } = useVersion()
  const { title, aboveFields, belowFields } = isDTP ? formTexts.direct : formTexts.enterprise
  const hasConsent = asksConsent && isDTP
  const hasSkip = !!onSkip && hasSkipButton({ isDTP, epLocation, coverage })
  const notes = belowFields.map(message => <Paragraph key={message.id} message={message} />)
  usePageView(PATH, props)
  return (
    <InsuranceHeadingContainer>
      <InsuranceHeading2 message={title} />
      {aboveFields.map(message => (
        <Introduction key={message.id} message={message} values={{ deployment: deploymentName }} />
      ))}
      <EntryForm
        initialValues={entry ?? startingCoverage({ ...props, coverage, insurerOptions })}
        validate={(values: CoverageValues) => ({
          ...coverageErrors(values),
          ...(hasConsent && consentErrors(values)),
        })}
        onSubmit={(values: CoverageValues) => {
          props.trackButtonClicked(PATH, 'Submit')
          return onSubmit(values)
        }}
      >
        <CoverageInput insurerOptions={insurerOptions} />
        {hasConsent && <Consent />}
        {notes.length > 0 && (isCard ? notes : <Box>{notes}</Box>)}
        <ButtonRow>
          <SubmitButton
            intent={intent}
            width={isCard ? (hasSkip ? 150 : 'wide') : undefined}
            loading={isLoading}
            labelMessage={messages.next}
            testID="primaryInsuranceSubmitButton"
          />
          {hasSkip && (
            <SkipButton {...props} path={PATH} onPress={onSkip} testID="primaryInsuranceBackButton" />
          )}
        </ButtonRow>
      </EntryForm>
    </InsuranceHeadingContainer>
  )
}
