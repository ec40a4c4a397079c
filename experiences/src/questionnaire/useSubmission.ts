import { type ScreenerFollowUp } from '@zelto/wire/screeners'
import { useEffect, useEffectEvent, useState } from 'react'
import { type CommonFacts, trackScreenerCompletionScreenViewed, trackScreenerFollowUpViewed } from './events'

/** The time from the last answer until all are sent. The patient can still change the answers meanwhile. */
const SEND_DELAY_MS = 400
/** The time from the last answer until the questionnaire closes, or suggests a skill. The patient is thanked meanwhile. */
const END_DELAY_MS = 4000

/**
 * How far the answers are: still being given, on their way, or accepted. The back end then suggests a skill, the `followUp`.
 */
type Submission =
  | { status: 'open' }
  | { status: 'sending' }
  | { status: 'accepted'; followUp: ScreenerFollowUp }

interface Options {
  /** Whether all questions have an answer. */
  isComplete: boolean
  /** Sends the answers, and rejects if the back end refuses them. */
  send: () => Promise<ScreenerFollowUp>
  onAccepted?: () => void
  /** Called with the error if the back end refuses the answers. It has to close the questionnaire. */
  onRefused: (error: unknown) => void
  /** Whether a skill is suggested at the end. If not, `close` is called. */
  followUpActionsEnabled: boolean
  close: () => void
  analytics: CommonFacts
}

/** Submits the answers of a questionnaire as soon as they are complete, and says what to show from then on. */
export const useSubmission = ({
  isComplete,
  send,
  onAccepted,
  onRefused,
  followUpActionsEnabled,
  close,
  analytics,
}: Options) => {
  const [submission, setSubmission] = useState<Submission>({ status: 'open' })
  const [isFollowUpDue, setFollowUpDue] = useState(false)
  // On a slow connection, the answers may still be on their way when the skill is due. It then appears later.
  const suggestedSkill = submission.status === 'accepted' ? submission.followUp : undefined

  const handleRefused = useEffectEvent(onRefused)
  const submit = useEffectEvent(async () => {
    setSubmission({ status: 'sending' })
    try {
      const followUp = await send()
      setSubmission({ status: 'accepted', followUp })
    } catch (error) {
      return handleRefused(error)
    }
    trackScreenerCompletionScreenViewed(analytics)
    onAccepted?.()
  })

  const end = useEffectEvent(() => {
    if (!followUpActionsEnabled) return close()
    setFollowUpDue(true)
    // Analytics gets this event when the skill is due, even if it appears later, or not at all because the answers are refused.
    trackScreenerFollowUpViewed({ ...analytics, skillName: suggestedSkill?.actionTitle ?? '' })
  })

  useEffect(() => {
    if (!isComplete) return undefined
    // This timer isn't cleared: the answers are submitted even if the questionnaire has closed by then.
    setTimeout(submit, SEND_DELAY_MS)
    const timer = setTimeout(end, END_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isComplete])

  return {
    submissionStatus: submission.status,
    /** The skill to suggest now. */
    followUp: isFollowUpDue ? suggestedSkill : undefined,
  }
}
