import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useState } from 'react'
import { StepStatus } from '../contexts/enrollmentSteps'
import { STREAMLINED_CONTROL_VARIANT } from '../contexts/featureFlags'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'
import { readAnswers } from './convertAnswers'
import { HistoryForm, type HistoryFlowProps } from './HistoryForm'

/** How long the thanks stand before the flow is left. */
const THANKS_MS = 5000

/** The second part of the health history: all that a doctor has to know. */
export const RoviviProfile = ({ env, isMobile = false, ...props }: HistoryFlowProps) => {
  const { clientFeatureFlags, formSchemas, navigateTo, setSteps, statusRetriever, steps } =
    useContext(RoviviHistoryContext)
  const { roviviProfile, roviviProfileFormCompletion: thanks } = formSchemas
  const { endHistory } = useStepEnds(env)
  const [isThanking, setThanking] = useState(false)

  /** Has the step count as complete, after which the form calls `leave`. */
  const completeStep = async () => {
    try {
      await statusRetriever?.()
    } catch {
      // All answers are saved, so nobody has to wait here for the new status.
      setSteps?.({ ...steps, roviviHistory: StepStatus.COMPLETE })
    }
  }

  const finish = async (answer: RoviviHistoryAnswer) => {
    // The thanks are a form, too, and may have a button.
    if (isThanking) return completeStep()
    await endHistory(answer)
    if (!thanks) return completeStep()
    setThanking(true)
    setTimeout(() => void completeStep(), THANKS_MS)
  }

  const leave = () => {
    // On phones each of the two calls closes a screen: this one, and that of the first part, if it lies below.
    if (isMobile) navigateTo()
    const isControl = clientFeatureFlags.streamlinedEnrollmentFlag === STREAMLINED_CONTROL_VARIANT
    navigateTo(isControl ? '/enrollment/final-steps' : '/enrollment/next-steps')
  }

  return (
    <HistoryForm
      {...props}
      env={env}
      isMobile={isMobile}
      schema={isThanking ? thanks : roviviProfile}
      readAnswers={readAnswers}
      isLastForm
      finish={finish}
      leave={leave}
    />
  )
}
