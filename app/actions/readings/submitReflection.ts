import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ReflectionAnswer, type ReflectionRequest } from '@zelto/wire/readings'
import { REFLECTION_API_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { REFLECTION_RESPONSE_MODAL_ID } from '../../navigation/screenIds'
import { REFLECTION_RESPONSE_KEY, hasSomethingToShow } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEME as LOW_GLUCOSE } from '../../readings/reflectionThemes'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { submitReflectionFailure, submitReflectionSuccess } from '../../store/creators/reflection'
import { translateResponse } from '../../store/feedback'
import { loadAnswer } from '../load'
import { alertErrorHandler } from '../statusHandlers'

interface Reply {
  /** Says how it is shown. */
  key: string
  content?: string
}

/** The page on meals, which needs no text. */
const MEALS: Reply = { key: REFLECTION_RESPONSE_KEY }

/** What the programme says to an answer. An empty list stands for the page on meals, a missing one for nothing. */
const readReply = (feedback: Reply[] | null | undefined) => (feedback?.length === 0 ? MEALS : feedback?.[0])

interface SubmitReflectionResult {
  /** Whether the answer was sent, so that the question can close. */
  dismissModal: boolean
  /** The page with what the programme says to the answer. */
  nextLocation?: ResponseModalTarget
}

/** Sends the patient's answer to a question about a reading. Never rejects. */
export const submitReflection =
  (data?: ReflectionRequest): AsyncAction<Promise<SubmitReflectionResult>> =>
  async (dispatch, getState) => {
    if (!data) {
      dispatch(alertError(intlFormatMessage(messages.reflectionDataMissing)))
      return { dismissModal: false }
    }

    const send = async (api: PAClient) => {
      const answer = await api.post<ReflectionAnswer>(REFLECTION_API_ENDPOINT, data)
      const reply = readReply(translateResponse(getState(), answer).feedback)
      // Nobody with low glucose may be left with silence or a page on meals. So this counts as a failure, too: the question
      // stays open, and `ReflectionModal` shows the app's own guidance.
      if (data.theme === LOW_GLUCOSE && !reply?.content)
        throw new Error('The programme says nothing to the answer')
      return reply
    }
    const reply = await dispatch(
      loadAnswer({
        run: send,
        failure: () => submitReflectionFailure(data.theme),
        handleStatus: alertErrorHandler,
      }),
    )
    const hasFailed = reply === false
    if (hasFailed) return { dismissModal: false }

    dispatch(submitReflectionSuccess(data.theme))
    if (!reply || !hasSomethingToShow(reply)) return { dismissModal: true }
    return {
      dismissModal: true,
      nextLocation: { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: [reply] } },
    }
  }
