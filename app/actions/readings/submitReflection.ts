import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ReflectionAnswer, type ReflectionRequest } from '@zelto/wire/readings'
import { REFLECTION_API_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { REFLECTION_RESPONSE_MODAL_ID } from '../../navigation/screenIds'
import { REFLECTION_RESPONSE_KEY, hasSomethingToShow } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEME } from '../../readings/reflectionThemes'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { submitReflectionFailure, submitReflectionSuccess } from '../../store/creators/reflection'
import { translateResponse } from '../../store/feedback'
import { loadAnswer } from '../load'
import { alertErrorHandler } from '../statusHandlers'

/** What the back end says to the patient's answer. */
interface Reply {
  /** Names the page that shows the reply. */
  key: string
  content?: string
}

/** Opens the page about meals, which has a text of its own. */
const MEALS_REPLY: Reply = { key: REFLECTION_RESPONSE_KEY }

/** The back end sends an empty list for the page about meals, and no list if it has nothing to say. */
const replyIn = (feedback: Reply[] | null | undefined) =>
  feedback?.length === 0 ? MEALS_REPLY : feedback?.[0]

interface SubmitReflectionResult {
  /** Whether the answer was sent. The question then closes. */
  dismissModal: boolean
  /** The page with the reply, if there is one. */
  nextLocation?: ResponseModalTarget
}

/**
 * Sends the patient's answer to a question about a reading. If that fails, an alert says so, and the question stays open. Never
 * rejects.
 */
export const submitReflection =
  (answer?: ReflectionRequest): AsyncAction<Promise<SubmitReflectionResult>> =>
  async (dispatch, getState) => {
    if (!answer) {
      dispatch(alertError(intlFormatMessage(messages.reflectionDataMissing)))
      return { dismissModal: false }
    }

    const send = async (api: PAClient) => {
      const response = await api.post<ReflectionAnswer>(REFLECTION_API_ENDPOINT, answer)
      const reply = replyIn(translateResponse(getState(), response).feedback)
      // `REFLECTION_THEME` is the question about low glucose. The patient has to hear what to do, and the page about meals
      // doesn't say it. So a reply without a text counts as a failure, and `ReflectionModal` shows the app's own guidance.
      if (answer.theme === REFLECTION_THEME && !reply?.content)
        throw new Error('The programme says nothing to the answer')
      return reply
    }
    const reply = await dispatch(
      loadAnswer({
        run: send,
        failure: () => submitReflectionFailure(answer.theme),
        handleStatus: alertErrorHandler,
      }),
    )
    const hasFailed = reply === false
    if (hasFailed) return { dismissModal: false }

    dispatch(submitReflectionSuccess(answer.theme))
    if (!reply || !hasSomethingToShow(reply)) return { dismissModal: true }
    return {
      dismissModal: true,
      nextLocation: { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: [reply] } },
    }
  }
