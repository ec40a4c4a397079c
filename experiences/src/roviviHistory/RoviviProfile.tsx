import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useState } from 'react'
import { StepStatus } from '../contexts/enrollmentSteps'
import { STREAMLINED_CONTROL_VARIANT } from '../contexts/featureFlags'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useHistoryCard } from '../contexts/useHistoryCard'
import { readAnswers } from './convertAnswers'
import { HistoryForm, type HistoryFlowProps } from './HistoryForm'

/** How long the page of thanks is shown. */
const THANKS_MS = 5000

/**
 * The second part of the health history: all that a doctor has to know. At its end a page of thanks is shown, if the enrollment
 * portal has one, and then the flow closes.
 */
export const RoviviProfile = ({ env, isMobile = false, ...props }: HistoryFlowProps) => {
  const { clientFeatureFlags, formSchemas, navigateTo, setSteps, statusRetriever, steps } =
    useContext(RoviviHistoryContext)
  const { roviviProfile, roviviProfileFormCompletion: thanksSchema } = formSchemas
  const replaceHistoryCard = useHistoryCard(env)
  const [isThanksShown, setThanksShown] = useState(false)

  /** Marks the step as complete in the context. `HistoryForm` waits for that, and then calls `onHistoryComplete`. */
  const completeStep = async () => {
    try {
      await statusRetriever?.()
    } catch {
      // All answers are saved, so the flow can close although the new status couldn't be loaded.
      setSteps?.({ ...steps, roviviHistory: StepStatus.COMPLETE })
    }
  }

  const onLastPageSaved = async (response: RoviviHistoryAnswer) => {
    // The page of thanks is a form, too. This is the press on its button.
    if (isThanksShown) return completeStep()

    await replaceHistoryCard(response.labsRequirement)
    if (!thanksSchema) return completeStep()
    setThanksShown(true)
    // Never cancelled: people who go back before the time is over need the new status, too. For those who have pressed the
    // button, the status is loaded a second time, which changes nothing.
    setTimeout(() => void completeStep(), THANKS_MS)
  }

  const closeFlow = () => {
    const isControl = clientFeatureFlags.streamlinedEnrollmentFlag === STREAMLINED_CONTROL_VARIANT
    const nextPage = isControl ? '/enrollment/final-steps' : '/enrollment/next-steps'
    // Phones don't have these pages: each call of `navigateTo` closes a screen there. The flow has two of them, this one and
    // that of `AboutYou` below it.
    if (isMobile) navigateTo()
    navigateTo(nextPage)
  }

  return (
    <HistoryForm
      {...props}
      env={env}
      isMobile={isMobile}
      schema={isThanksShown ? thanksSchema : roviviProfile}
      readAnswers={readAnswers}
      isLastForm
      onLastPageSaved={onLastPageSaved}
      onHistoryComplete={closeFlow}
    />
  )
}
