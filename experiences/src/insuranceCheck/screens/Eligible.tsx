import { CheckedInsuranceCardIcon } from '@zelto/icons/handDrawn/insurance'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import {
  BI_APPLICATION_LOCATION,
  FINAL_STEPS_LOCATION,
  HH_APPLICATION_LOCATION,
  type Location,
  STAND_ALONE_LOCATION,
} from '../constants'
import { Result, type ResultProps } from '../parts/Result'
import { Stage } from '../Stage'
import { useVersion } from '../versions'

const TEXTS: Record<Location, MessageDescriptor[]> = {
  [STAND_ALONE_LOCATION]: [messages.eligibilityVerified],
  [BI_APPLICATION_LOCATION]: [messages.eligibilityVerifiedEnrollment],
  [HH_APPLICATION_LOCATION]: [
    messages.eligibilityVerifiedFinalSteps,
    messages.eligibilityStatusCoveredSecondParagraphNext,
  ],
  [FINAL_STEPS_LOCATION]: [messages.eligibilityVerifiedFinalSteps],
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } })

/** The insurance covers the treatment. */
export const Eligible = (props: ResultProps) => {
  const { drawingSize } = useVersion()
  const { epLocation } = props
  return (
    <Result
      {...props}
      stage={Stage.ELIGIBLE}
      path="/eligible"
      title={messages.goodNewsCovered}
      texts={epLocation ? TEXTS[epLocation] : []}
      event="Continue"
      isWide
      testIDs={{ button: 'continueButton' }}
    >
      <View style={drawingSize && styles.centred}>
        <CheckedInsuranceCardIcon {...drawingSize} />
      </View>
    </Result>
  )
}
