import { messages } from '@zelto/translations/enrollment'
import { Result, type ResultProps } from '../parts/Result'
import { isAfterApplication } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'

/** The insurer hasn't answered in time. */
export const Unanswered = (props: ResultProps) => {
  const isOldVersion = useIsOldVersion()
  // The other text speaks of the enrollment, with which the person can continue.
  const isShort = isOldVersion && isAfterApplication(props.epLocation)
  return (
    <Result
      {...props}
      stage="unanswered"
      path="/timeout"
      title={messages.thanksForSubmittingNoName}
      texts={[isShort ? messages.verifyingCoverageParagraph : messages.timeoutCoverage]}
      testIDs={{ container: 'timeout-container', button: 'timeoutContinueButton' }}
    />
  )
}
