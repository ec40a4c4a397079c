import { type KetoneQuestionAnswer } from '@zelto/wire/readings'
import {
  getBiomarkerFeedbackFailure,
  getBiomarkerFeedbackRequest,
  getBiomarkerFeedbackSuccess,
} from '../../store/creators/biomarkerFeedback'
import { translateResponse } from '../../store/feedback'
import { load } from '../load'
import { ignoreStatus } from '../statusHandlers'

/** Loads the question for the form of a reading. The form works without it, so a failure isn't shown. */
export const getBiomarkerFeedback = (path: string) =>
  load({
    request: getBiomarkerFeedbackRequest,
    run: api => api.get<KetoneQuestionAnswer>(path),
    success: answer => (dispatch, getState) =>
      dispatch(getBiomarkerFeedbackSuccess(translateResponse(getState(), answer).feedback ?? [])),
    failure: getBiomarkerFeedbackFailure,
    handleStatus: ignoreStatus,
  })
