import { Checkbox } from '@zelto/components/choices/Checkbox'
import { messages } from '@zelto/translations/enrollment'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { type ReactNode, useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { type Tracking } from '../CheckProps'
import { type Discrepancies } from '../getDiscrepancies'
import { Box } from '../parts/Box'
import { ButtonRow } from '../parts/ButtonRow'
import { InsuranceHeading2 } from '../parts/headings'
import { Introduction } from '../parts/Paragraph'
import { Screen } from '../parts/Screen'
import { SkipButton, TrackedButton } from '../parts/TrackedButton'
import { usePageView } from '../parts/usePageView'
import { type Place, ON_ITS_OWN } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'
import { EnteredFacts } from './EnteredFacts'
import { SuggestedFacts, Suggestion } from './SuggestedFacts'

const PATH = '/correct-information'

const styles = StyleSheet.create({ facts: { gap: 8, paddingLeft: 32 } })

const styleR = (parts: ReactNode) => <Suggestion>{parts}</Suggestion>

interface Props extends Tracking {
  user: ApplicantUser
  coverage: Coverage
  discrepancies?: Discrepancies
  epLocation?: Place
  /** Whether the insurer's data are being stored. */
  isLoading?: boolean
  /** Gets whether the insurer's data were chosen. */
  onContinue: (isInsurersChosen: boolean) => void
  onSkip: () => void
}

/** Lets the applicant choose between what was entered and what the insurer has on file. */
export const Corrections = ({
  user,
  coverage,
  discrepancies,
  epLocation,
  isLoading,
  onContinue,
  onSkip,
  ...tracking
}: Props) => {
  const isOldVersion = useIsOldVersion()
  const [isSuggested, setSuggested] = useState(true)
  const { firstName, lastName, dateOfBirth } = user
  const { locale } = useIntl()
  // Other data, or another language, make it another screen for whoever counts the views.
  usePageView(PATH, tracking, [coverage, discrepancies, locale, firstName, lastName, dateOfBirth])
  return (
    <Screen testID="corrected-info-container">
      <InsuranceHeading2 message={isOldVersion ? messages.possibleUpdates : messages.letsCheckInsurance} />
      <Introduction message={messages.correctEligibilityInformation} values={{ styleR }} />
      <Box isFilled>
        <Checkbox
          labelMessage={messages.suggestedInformation}
          isChecked={isSuggested}
          onPress={() => setSuggested(true)}
        />
        {discrepancies && (
          <View style={styles.facts}>
            <SuggestedFacts {...{ user, coverage, discrepancies }} />
          </View>
        )}
      </Box>
      <Box>
        <Checkbox
          labelMessage={messages.originalInformation}
          isChecked={!isSuggested}
          onPress={() => setSuggested(false)}
        />
        <View style={styles.facts}>
          <EnteredFacts {...{ user, coverage }} />
        </View>
      </Box>
      <ButtonRow>
        <TrackedButton
          {...tracking}
          path={PATH}
          event="Continue"
          labelMessage={messages.continue}
          loading={isLoading}
          onPress={() => onContinue(isSuggested)}
          // Tests find the button by this name, although it leads on.
          testID="primaryInsuranceBackButton"
        />
        {epLocation !== ON_ITS_OWN && <SkipButton {...tracking} path={PATH} onPress={onSkip} />}
      </ButtonRow>
    </Screen>
  )
}
