import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { wait } from '@zelto/utils/wait'
import { type ReflectionAnswer, type ReflectionRequest } from '@zelto/wire/readings'
import { isRefusal } from '../../api/apiError'
import { REFLECTION_API_ENDPOINT } from '../../api/endpoints'
import { isOffline } from '../../api/isOffline'
import { type PAClient } from '../../api/PAClient'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { REFLECTION_RESPONSE_MODAL_ID } from '../../navigation/screenIds'
import { hasSomethingToShow } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEME as LOW_GLUCOSE_THEME } from '../../readings/reflectionThemes'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { submitReflectionFailure, submitReflectionSuccess } from '../../store/creators/reflection'
import { translateResponse } from '../../store/feedback'
import { loadAnswer } from '../load'
import { sessionCheck } from '../sessionCheck'
import { alertErrorHandler, loginErrorHandler } from '../statusHandlers'
import { DAY_MS } from './guidanceToRead'

const FIRST_PAUSE_MS = 15_000
const LONGEST_PAUSE_MS = 120_000

/** What the back end says to the patient's answer. */
interface Reply {
  /** Names the page that shows the reply. */
  key: string
  content?: string
}

interface SubmitReflectionResult {
  /** Whether the question closes, because the answer was sent and nothing is missing in the reply. */
  dismissModal: boolean
  /** The page with the reply, if there is one. */
  nextLocation?: ResponseModalTarget
  /** What comes of an answer that couldn't be delivered, and is sent again. */
  lateResult?: Promise<SubmitReflectionResult>
}

/** Sends an answer once. It is 'undelivered' if the connection was lost, or if the back end has failed. */
const sendAnswer =
  (
    answer: ReflectionRequest,
    handleStatus: typeof alertErrorHandler,
  ): AsyncAction<Promise<SubmitReflectionResult | 'undelivered'>> =>
  async (dispatch, getState) => {
    const send = async (api: PAClient) => {
      const response = await api.post<ReflectionAnswer>(REFLECTION_API_ENDPOINT, answer)
      // Undefined if the back end has nothing to say.
      return translateResponse(getState(), response).feedback?.[0] as Reply | undefined
    }
    let isUndelivered = false
    const reply = await dispatch(
      loadAnswer({
        run: send,
        failure: (_text, status) => {
          isUndelivered = !isRefusal({ status })
          return submitReflectionFailure(answer.theme)
        },
        handleStatus,
      }),
    )
    if (isUndelivered) return 'undelivered'
    const hasFailed = reply === false
    if (hasFailed) return { dismissModal: false }

    dispatch(submitReflectionSuccess(answer.theme))
    // With low glucose, the reply has to tell the patient what to do. If it has no text, `ReflectionModal` shows the app's own
    // guidance. There is no alert, because the answer has arrived.
    if (answer.theme === LOW_GLUCOSE_THEME && !reply?.content) {
      captureException(new Error('The programme says nothing to the answer'))
      return { dismissModal: false }
    }
    if (!reply || !hasSomethingToShow(reply)) return { dismissModal: true }
    return {
      dismissModal: true,
      nextLocation: { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: [reply] } },
    }
  }

/** The latest answer to each question. */
const latestAnswers = new Map<string, ReflectionRequest>()

/** Identifies a question by its theme and the reading that it is about. */
const questionOf = ({ theme, biomarker, biomarker_context }: ReflectionRequest) =>
  JSON.stringify([theme, biomarker, biomarker_context])

/**
 * Sends an answer again, without an alert if that fails. As long as the phone is offline, that is every 15 seconds. A back end that fails
 * may have stored the answer each time, so the pauses then grow to two minutes, but no further: its reply may say to call 911. Gives up
 * after a day, when the patient has answered the same question anew, or with the end of the session.
 */
const sendAnswerLater =
  (answer: ReflectionRequest, isSameSession: () => boolean): AsyncAction<Promise<SubmitReflectionResult>> =>
  async dispatch => {
    const endsAt = Date.now() + DAY_MS
    const isWanted = () => isSameSession() && latestAnswers.get(questionOf(answer)) === answer
    let pauseMs = FIRST_PAUSE_MS
    await wait(pauseMs)
    while (isWanted() && Date.now() < endsAt) {
      const result = await dispatch(sendAnswer(answer, loginErrorHandler))
      if (result !== 'undelivered' && isWanted()) return result
      pauseMs = (await isOffline()) ? FIRST_PAUSE_MS : Math.min(2 * pauseMs, LONGEST_PAUSE_MS)
      await wait(pauseMs)
    }
    return { dismissModal: false }
  }

/** No alert if an answer about low glucose wasn't delivered: its question closes all the same, and the answer is sent again. */
const handlerFor =
  ({ theme }: ReflectionRequest): typeof alertErrorHandler =>
  status =>
    theme === LOW_GLUCOSE_THEME && !isRefusal({ status })
      ? loginErrorHandler(status)
      : alertErrorHandler(status)

/**
 * Sends the patient's answer to a question about a reading. If that fails, an alert says so, and the question stays open, but not that about
 * low glucose: the app then says by itself what to do, as it does if the back end doesn't. Never rejects.
 */
export const submitReflection =
  (answer?: ReflectionRequest): AsyncAction<Promise<SubmitReflectionResult>> =>
  async (dispatch, getState) => {
    if (!answer) {
      dispatch(alertError(intlFormatMessage(messages.reflectionDataMissing)))
      return { dismissModal: false }
    }
    const isSameSession = sessionCheck(getState)
    latestAnswers.set(questionOf(answer), answer)
    const result = await dispatch(sendAnswer(answer, handlerFor(answer)))
    if (result !== 'undelivered') return result
    return { dismissModal: false, lateResult: dispatch(sendAnswerLater(answer, isSameSession)) }
  }
