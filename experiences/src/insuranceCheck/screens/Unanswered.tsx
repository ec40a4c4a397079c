import { messages } from '@zelto/translations/enrollment'
import { Result, type ResultProps } from '../parts/Result'
import { useVersion } from '../versions'

/** The insurer hasn't answered in time. */
export const Unanswered = (props: ResultProps) => {
  const { unansweredText } = useVersion()
  const { epLocation, onContinue } = props
  return (
    <Result
      {...props}
      stage="unanswered"
      path="/timeout"
      title={messages.thanksForSubmittingNoName}
      texts={[unansweredText(epLocation)]}
      testIDs={{ container: 'timeout-container', button: 'timeoutContinueButton' }}
      // Websites count another view whenever one of these is new, even the function.
      inputs={[epLocation, onContinue]}
    />
  )
}
