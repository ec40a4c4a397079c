import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ReflectionAnswer, type ReflectionRequest } from '@zelto/wire/readings'
import { REFLECTION_API_ENDPOINT } from '../../api/endpoints'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { REFLECTION_RESPONSE_MODAL_ID } from '../../navigation/screenIds'
import { REFLECTION_RESPONSE_KEY, saysSomething } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEME } from '../../readings/reflectionThemes'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { submitReflectionFailure, submitReflectionSuccess } from '../../store/creators/reflection'
import { translateResponse } from '../../store/feedback'
import { load } from '../load'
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
  /** What the programme says to the answer. */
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
    const isAboutLowGlucose = data.theme === REFLECTION_THEME
    let nextLocation: ResponseModalTarget | undefined
    const dismissModal = await dispatch(
      load({
        run: api => api.post<ReflectionAnswer>(REFLECTION_API_ENDPOINT, data),
        success: answer => () => {
          const reply = readReply(translateResponse(getState(), answer).feedback)
          // Nobody with low glucose may be left with silence or a page on meals. `load` takes this error for a failed request,
          // so the question stays open, and `ReflectionModal` shows the app's own guidance.
          if (isAboutLowGlucose && !reply?.content)
            throw new Error('The programme says nothing to the answer')
          if (reply && saysSomething(reply))
            nextLocation = {
              location: REFLECTION_RESPONSE_MODAL_ID,
              passProps: { reflectionTemplate: [reply] },
            }
          dispatch(submitReflectionSuccess(data.theme))
        },
        failure: () => submitReflectionFailure(data.theme),
        handleStatus: alertErrorHandler,
      }),
    )
    return { dismissModal, nextLocation }
  }
