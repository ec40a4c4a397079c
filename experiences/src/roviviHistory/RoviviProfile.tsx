import { noop } from '@zelto/utils/noop'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useState } from 'react'
import { STREAMLINED_CONTROL_VARIANT } from '../contexts/featureFlags'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'
import { answersFrom } from './convertAnswers'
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
    // The first part may lie below.
    if (isMobile) navigateTo()
    const isControl = clientFeatureFlags.streamlinedEnrollmentFlag === STREAMLINED_CONTROL_VARIANT
    navigateTo(isControl ? '/enrollment/final-steps' : '/enrollment/next-steps')
  }, env)

  const finish = async (answer: RoviviHistoryAnswer) => {
    if (!isThanking) await endHistory(answer)
    // The new status ends the flow.
    if (isThanking || !thanks) return statusRetriever?.()
    setThanking(true)
    setTimeout(() => void statusRetriever?.().catch(noop), THANKS_MS)
  }
  return (
    <HistoryForm
      {...props}
      isMobile={isMobile}
      schema={isThanking ? thanks : roviviProfile}
      answersOf={answersFrom}
      isLastForm
      finish={finish}
    />
  )
}
