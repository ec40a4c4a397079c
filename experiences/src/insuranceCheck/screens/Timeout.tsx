/*
 * Shows the result page for an insurer that hasn't answered, with a text that the version picks by
 * the place.
 */
import { messages } from '@zelto/translations/enrollment'
import { Result, type ResultProps } from '../parts/Result'
import { Stage } from '../Stage'
import { useVersion } from '../versions'

/** The insurer hasn't answered in time. */
export const Timeout = (props: ResultProps) => {
  // A function, not a message: the text depends on `epLocation`.
  const { timeoutText } = useVersion()
  // Both also reach `Result` through the spread props.
  const { epLocation, onContinue } = props
  return (
    <Result
      {...props}
      stage={Stage.TIMEOUT}
      path="/timeout"
      title={messages.thanksForSubmittingNoName}
      texts={[timeoutText(epLocation)]}
      event="Next"
      testIDs={{ container: 'timeout-container', button: 'timeoutContinueButton' }}
      inputs={[epLocation, onContinue]}
    />
  )
}
