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

/** The page on meals. */
const NO_FEEDBACK: { key: string; content?: string } = { key: REFLECTION_RESPONSE_KEY }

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
    let nextLocation: ResponseModalTarget | undefined
    const dismissModal = await dispatch(
      load({
        run: api => api.post<ReflectionAnswer>(REFLECTION_API_ENDPOINT, data),
        success: answer => () => {
          const [response = NO_FEEDBACK] = translateResponse(getState(), answer).feedback ?? [null]
          // It has failed, so that the app's own guidance opens: nobody with low glucose may be left with a page on meals.
          if (data.theme === REFLECTION_THEME && !response?.content)
            throw new Error('The programme says nothing to the answer')
          if (response && saysSomething(response))
            nextLocation = {
              location: REFLECTION_RESPONSE_MODAL_ID,
              passProps: { reflectionTemplate: [response] },
            }
          dispatch(submitReflectionSuccess(data.theme))
        },
        failure: () => submitReflectionFailure(data.theme),
        handleStatus: alertErrorHandler,
      }),
    )
    return { dismissModal, nextLocation }
  }
