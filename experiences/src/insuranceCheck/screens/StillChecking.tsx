import { messages } from '@zelto/translations/enrollment'
import { Result, type ResultProps } from '../parts/Result'
import { isAfterApplication } from '../places'
import { useIsV1 } from '../useIsV1'

/**
 * Shown if the insurer hasn't responded in time. People without a sponsor need no insurance, and see it after a refusal,
 * too.
 */
export const StillChecking = (props: ResultProps) => {
  const { place, onContinue } = props
  // `timeoutCoverage` invites people to continue with the application. V1 has another text for those
  // who have completed it.
  const hasTextForCompleted = useIsV1() && isAfterApplication(place)
  return (
    <Result
      {...props}
      stage="stillChecking"
      path="/timeout"
      // In V2, another `place` or `onContinue` counts as another view.
      pageViewDependencies={[place, onContinue]}
      title={messages.thanksForSubmittingNoName}
      texts={[hasTextForCompleted ? messages.verifyingCoverageParagraph : messages.timeoutCoverage]}
      testIDs={{ container: 'timeout-container', button: 'timeoutContinueButton' }}
    />
  )
}
