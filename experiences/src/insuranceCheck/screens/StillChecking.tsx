import { messages } from '@zelto/translations/enrollment'
import { Result, type ResultProps } from '../parts/Result'
import { isAfterApplication } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'

/**
 * Shown if the insurer hasn't responded in time, and to people without a sponsor also after a refusal: they need no
 * insurance.
 */
export const StillChecking = (props: ResultProps) => {
  const { epLocation, onContinue } = props
  // `timeoutCoverage` invites people to continue with the enrollment. In the old version, those who have completed it read
  // another text.
  const hasOwnText = useIsOldVersion() && isAfterApplication(epLocation)
  return (
    <Result
      {...props}
      stage="stillChecking"
      path="/timeout"
      viewedContent={[epLocation, onContinue]}
      title={messages.thanksForSubmittingNoName}
      texts={[hasOwnText ? messages.verifyingCoverageParagraph : messages.timeoutCoverage]}
      testIDs={{ container: 'timeout-container', button: 'timeoutContinueButton' }}
    />
  )
}
