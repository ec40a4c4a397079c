/*
 * Shows the insurer's data and the applicant's own in two boxes, of which exactly one is ticked.
 * The ticked side is kept in `choice`; confirming passes on only that value, and nothing is saved
 * here. `SuggestedFacts` gets the discrepancies besides the user and the coverage, `EnteredFacts`
 * does without them. The props that aren't taken out by name are the tracking, which both buttons
 * share.
 */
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
import { useIsV1 } from '../useIsV1'
import { EnteredFacts } from './EnteredFacts'
import { SuggestedFacts, Suggestion } from './SuggestedFacts'

const PATH = '/correct-information'

const styles = StyleSheet.create({ facts: { gap: 8, paddingLeft: 32 } })

/** The message has a part in the tag `styleR`, which gets the look of the insurer's data below. */
const styleR = (parts: ReactNode) => <Suggestion>{parts}</Suggestion>

type Choice = 'ownData' | 'insurersData'

interface Props extends Tracking {
  user: ApplicantUser
  coverage: Coverage
  /** The insurer's data, where they differ. */
  discrepancies: Discrepancies
  /** Where the website shows the check. */
  place?: Place
  isSaving: boolean
  /**
   * Receives the name of the chosen side, not its data.
   */
  onConfirm: (choice: Choice) => void
  onSkip: () => void
}

/** Lets applicants choose between the data that they have entered and those of the insurer. */
export const Corrections = ({
  user,
  coverage,
  discrepancies,
  place,
  isSaving,
  onConfirm,
  onSkip,
  ...tracking
}: Props) => {
  const isV1 = useIsV1()
  // One state serves both checkboxes, so they behave like radio buttons: ticking one clears the
  // other, and pressing the ticked one changes nothing. Whoever continues without touching them
  // confirms the insurer's data.
  const [choice, setChoice] = useState<Choice>('insurersData')
  const { firstName, lastName, dateOfBirth } = user
  const { locale } = useIntl()
  // V2 compares these values by identity, so a new `coverage` object counts as another view even
  // if its content is equal. The names and the date of birth are passed one by one instead of
  // `user`: a new `user` object with the same three values adds no view. Switching the language
  // does add one.
  usePageView(PATH, {
    trackPageViewed: tracking.trackPageViewed,
    dependencies: [coverage, discrepancies, locale, firstName, lastName, dateOfBirth],
  })
  return (
    <Screen testID="corrected-info-container">
      <InsuranceHeading2 message={isV1 ? messages.possibleUpdates : messages.letsCheckInsurance} />
      <Introduction message={messages.correctEligibilityInformation} values={{ styleR }} />
      <Box isGray>
        <Checkbox
          labelMessage={messages.suggestedInformation}
          isChecked={choice === 'insurersData'}
          onPress={() => setChoice('insurersData')}
        />
        <View style={styles.facts}>
          <SuggestedFacts {...{ user, coverage, discrepancies }} />
        </View>
      </Box>
      <Box>
        <Checkbox
          labelMessage={messages.originalInformation}
          isChecked={choice === 'ownData'}
          onPress={() => setChoice('ownData')}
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
          loading={isSaving}
          onPress={() => onConfirm(choice)}
          // The websites' tests know the button by this id, although it doesn't lead back.
          testID="primaryInsuranceBackButton"
        />
        {place !== ON_ITS_OWN && <SkipButton {...tracking} path={PATH} onPress={onSkip} />}
      </ButtonRow>
    </Screen>
  )
}
