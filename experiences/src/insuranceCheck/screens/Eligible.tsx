import { CheckedInsuranceCardIcon } from '@zelto/icons/handDrawn/insurance'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import { Result, type ResultProps } from '../parts/Result'
import { IN_BASIC_INFORMATION, IN_FINAL_STEPS, IN_HEALTH_HISTORY, type Place, ON_ITS_OWN } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'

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
  const isOldVersion = useIsOldVersion()
  const { epLocation } = props
  return (
    <Result
      {...props}
      stage="eligible"
      path="/eligible"
      title={messages.goodNewsCovered}
      // Without an `epLocation`, the screen has only its title.
      texts={epLocation ? TEXTS[epLocation] : []}
      testIDs={{ button: 'continueButton' }}
    >
      {isOldVersion ? (
        <CheckedInsuranceCardIcon />
      ) : (
        <View style={styles.centered}>
          <CheckedInsuranceCardIcon width={184} height={126} />
        </View>
      )}
    </Result>
  )
}
