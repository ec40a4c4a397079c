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
    // On phones each of the two calls closes a screen: this one, and that of the first part, if it lies below.
    if (isMobile) navigateTo()
    const isControl = clientFeatureFlags.streamlinedEnrollmentFlag === STREAMLINED_CONTROL_VARIANT
    navigateTo(isControl ? '/enrollment/final-steps' : '/enrollment/next-steps')
  }, env)

  /** Loads the new status. Once it says that the history is complete, `useHistoryEnd` closes the flow. */
  const loadNewStatus = async () => statusRetriever?.()

  const finish = async (answer: RoviviHistoryAnswer) => {
    // The thanks are a form, too, and may have a button.
    if (isThanking) return loadNewStatus()
    await endHistory(answer)
    if (!thanks) return loadNewStatus()
    setThanking(true)
    setTimeout(() => void loadNewStatus().catch(noop), THANKS_MS)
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
