/*
 * Fills the shared `Result` screen with the title, texts and picture for a covered applicant. The
 * caller's props are spread first, so the stage, path and texts set here win over props of the
 * same name. The place selects the texts, the version of the check only the picture.
 */
import { CheckedInsuranceCardIcon } from '@zelto/icons/handDrawn/insurance'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import { Result, type ResultProps } from '../parts/Result'
import { IN_BASIC_INFORMATION, IN_FINAL_STEPS, IN_HEALTH_HISTORY, type Place, ON_ITS_OWN } from '../places'
import { useIsV1 } from '../useIsV1'

/**
 * Each entry is a list of messages, in the order in which they are handed to `Result`. The
 * `Record` type makes a new place fail to compile until it has an entry here.
 */
const TEXTS: Record<Place, MessageDescriptor[]> = {
  [ON_ITS_OWN]: [messages.eligibilityVerified],
  [IN_BASIC_INFORMATION]: [messages.eligibilityVerifiedEnrollment],
  [IN_HEALTH_HISTORY]: [
    messages.eligibilityVerifiedFinalSteps,
    messages.eligibilityStatusCoveredSecondParagraphNext,
  ],
  [IN_FINAL_STEPS]: [messages.eligibilityVerifiedFinalSteps],
}

const styles = StyleSheet.create({ centered: { alignSelf: 'center' } })

/** Tells that the insurance pays for the treatment. */
export const Eligible = (props: ResultProps) => {
  // V1 draws the icon in its default size, V2 centres it at 184 by 126.
  const isV1 = useIsV1()
  const { place } = props
  return (
    <Result
      {...props}
      stage="eligible"
      path="/eligible"
      title={messages.goodNewsCovered}
      // Without an `place`, the screen has only its title.
      texts={place ? TEXTS[place] : []}
      testIDs={{ button: 'continueButton' }}
    >
      {isV1 ? (
        <CheckedInsuranceCardIcon />
      ) : (
        <View style={styles.centered}>
          <CheckedInsuranceCardIcon width={184} height={126} />
        </View>
      )}
    </Result>
  )
}
