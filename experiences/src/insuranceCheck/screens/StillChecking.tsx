import { messages } from '@zelto/translations/enrollment'
import { Result, type ResultProps } from '../parts/Result'
import { isAfterApplication } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'

/**
 * Shown if the insurer hasn't responded in time. People without a sponsor need no insurance, and see it after a refusal,
 * too.
 */
export const StillChecking = (props: ResultProps) => {
  const { epLocation, onContinue } = props
  // `timeoutCoverage` invites people to continue with the application. The old version has another text for those who have
  // completed it.
  const hasTextForCompleted = useIsOldVersion() && isAfterApplication(epLocation)
  return (
    <Result
      {...props}
      stage="stillChecking"
      path="/timeout"
      // In the new version, another `epLocation` or `onContinue` counts as another view.
      pageViewDependencies={[epLocation, onContinue]}
      title={messages.thanksForSubmittingNoName}
      texts={[hasTextForCompleted ? messages.verifyingCoverageParagraph : messages.timeoutCoverage]}
      testIDs={{ container: 'timeout-container', button: 'timeoutContinueButton' }}
    />
  )
}
