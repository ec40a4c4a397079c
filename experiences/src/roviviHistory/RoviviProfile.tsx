import { noop } from '@zelto/utils/noop'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useState } from 'react'
import { STREAMLINED_CONTROL_VARIANT } from '../contexts/featureFlags'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'
import { readAnswers } from './convertAnswers'
import { HistoryForm, type HistoryFlowProps } from './HistoryForm'
import { useHistoryEnd } from './useHistoryEnd'

/** How long the thanks stand before the flow is left. */
const THANKS_MS = 5000

/** The second part of the health history: all that a doctor has to know. */
export const RoviviProfile = ({ env, isMobile = false, ...props }: HistoryFlowProps) => {
  const { clientFeatureFlags, formSchemas, navigateTo, statusRetriever } = useContext(RoviviHistoryContext)
  const { roviviProfile, roviviProfileFormCompletion: thanks } = formSchemas
  const { endHistory } = useStepEnds(env)
  const [isThanking, setThanking] = useState(false)

  useHistoryEnd(() => {
    // On phones each call closes a screen. The first part lies below this one if it led here.
    if (isMobile) navigateTo()
    const isControl = clientFeatureFlags.streamlinedEnrollmentFlag === STREAMLINED_CONTROL_VARIANT
    navigateTo(isControl ? '/enrollment/final-steps' : '/enrollment/next-steps')
  }, env)

  /** Loads the new status, by which the flow is left (`useHistoryEnd`). */
  const leave = async () => statusRetriever?.()

  const finish = async (answer: RoviviHistoryAnswer) => {
    // The thanks are a form, too, and may have a button.
    if (isThanking) return leave()
    await endHistory(answer)
    if (!thanks) return leave()
    setThanking(true)
    setTimeout(() => void leave().catch(noop), THANKS_MS)
  }

  return (
    <HistoryForm
      {...props}
      isMobile={isMobile}
      schema={isThanking ? thanks : roviviProfile}
      readAnswers={readAnswers}
      isLastForm
      finish={finish}
    />
  )
}
