import { messages } from '@zelto/translations/enrollment'
import { FINAL_STEPS_LOCATION, STAND_ALONE_LOCATION } from '../constants'
import { Result, type ResultProps } from '../parts/Result'
import { Stage } from '../Stage'
import { useVersion } from '../versions'

/** The insurer hasn't answered in time. */
export const Timeout = (props: ResultProps) => {
  const { isCard } = useVersion()
  const { epLocation, onContinue } = props
  const hasEnded = epLocation === FINAL_STEPS_LOCATION || epLocation === STAND_ALONE_LOCATION
  return (
    <Result
      {...props}
      stage={Stage.TIMEOUT}
      path="/timeout"
      title={messages.thanksForSubmittingNoName}
      texts={[!isCard && hasEnded ? messages.verifyingCoverageParagraph : messages.timeoutCoverage]}
      event="Next"
      testIDs={{ container: 'timeout-container', button: 'timeoutContinueButton' }}
      inputs={[epLocation, onContinue]}
    />
  )
}
