/*
 * Shows the refused data in a grey box, with a button to edit them and, in most places, one to
 * skip. It keeps no state of its own: the caller decides through `onEdit` and `onSkip` what comes
 * next. The page view and both buttons get the same path, so that they are tracked as one page.
 */
import { messages } from '@zelto/translations/enrollment'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { type Tracking } from '../CheckProps'
import { Box } from '../parts/Box'
import { ButtonRow } from '../parts/ButtonRow'
import { InsuranceHeading2, InsuranceHeading3 } from '../parts/headings'
import { Introduction } from '../parts/Paragraph'
import { Screen } from '../parts/Screen'
import { SkipButton, TrackedButton } from '../parts/TrackedButton'
import { usePageView } from '../parts/usePageView'
import { type Place, ON_ITS_OWN } from '../places'
import { useIsV1 } from '../useIsV1'
import { EnteredFacts } from './EnteredFacts'

const PATH = '/troubleshooting'

interface Props extends Tracking {
  user: ApplicantUser
  coverage: Coverage
  /**
   * Matters here only for the skip button, which is left out if this is `ON_ITS_OWN`. Without a
   * place the button is shown.
   */
  place?: Place
  onEdit: () => void
  onSkip: () => void
}

/** Tells that the insurer has refused the applicant's data, and shows these. */
export const Refused = ({ user, coverage, place, onEdit, onSkip, ...tracking }: Props) => {
  // V1 does without the smaller heading above the box.
  const isV1 = useIsV1()
  usePageView(PATH, tracking)
  return (
    <Screen>
      <InsuranceHeading2 message={messages.somethingsNotRight} />
      <Introduction message={messages.troubleShootingCoverage} />
      {!isV1 && <InsuranceHeading3 message={messages.insuranceFormHeader} />}
      <Box isGray>
        <EnteredFacts hasSexAtBirth {...{ user, coverage }} />
      </Box>
      <ButtonRow>
        <TrackedButton
          {...tracking}
          path={PATH}
          event="Edit Info"
          labelMessage={messages.editInfo}
          onPress={onEdit}
          testID="primaryInsuranceBackButton"
        />
        {place !== ON_ITS_OWN && <SkipButton {...tracking} path={PATH} onPress={onSkip} />}
      </ButtonRow>
    </Screen>
  )
}
