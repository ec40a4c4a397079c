import { wait } from '@zelto/utils/wait'
import { type ReflectionRequest } from '@zelto/wire/readings'
import { useState } from 'react'
import { GUIDANCE_TIMEOUT_MS } from '../../actions/readings/guidanceToRead'
import { isReplyNeedless, openReply, type Question } from '../../actions/readings/openResponse'
import { submitReflection } from '../../actions/readings/submitReflection'
import { REFLECTION_THEME as LOW_GLUCOSE_THEME } from '../../readings/reflectionThemes'
import { useDispatch } from '../../store/hooks'

interface Options {
  question: Question
  /** Closes the modal with the question. */
  closeQuestion: () => void
  /**
   * Called if the answer couldn't be sent, if the programme doesn't reply in time, or if its reply lacks what to do about low
   * glucose. A reply that comes later still opens, but not about low glucose.
   */
  onNoReply: () => void
}

/** For a question about a reading: sends the patient's answer, and then opens the programme's reply in place of the question. */
export const useSendAnswer = ({ question, closeQuestion, onNoReply }: Options) => {
  const dispatch = useDispatch()
  /** The label of the answer that is being sent. Other answers are ignored meanwhile. */
  const [pendingAnswer, setPendingAnswer] = useState<string>()

  const send = async (label: string, request: ReflectionRequest) => {
    if (pendingAnswer !== undefined) return
    setPendingAnswer(label)
    const submission = dispatch(submitReflection(request))
    // If no reply is needed, the answer is only for the care team, and the question just closes.
    const isReplyNeeded = !dispatch(isReplyNeedless(question))
    const resultInTime = await Promise.race([submission, wait(GUIDANCE_TIMEOUT_MS)])
    const isDoneInTime = !!resultInTime?.dismissModal
    if (!isDoneInTime) {
      if (isReplyNeeded) onNoReply()
      else closeQuestion()
      // The app says by itself what to do about low glucose.
      if (request.theme === LOW_GLUCOSE_THEME) return
    }

    let result = await submission
    if (!result.dismissModal) {
      // The question stays open, and the patient can answer again or close it.
      setPendingAnswer(undefined)
      if (!result.lateResult) return
      result = await result.lateResult
      if (!result.dismissModal) return
    }
    // An answer that has arrived at once stays pending, so that its button keeps the spinner while the question closes.
    closeQuestion()
    dispatch(openReply(question, isReplyNeeded ? result.nextLocation : undefined))
  }
  return { pendingAnswer, send }
}
