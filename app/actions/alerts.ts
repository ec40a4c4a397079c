import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'

/** Shows a text in the error banner. Despite its name, it does the same whether the phone is offline or not. */
export const alertErrorOrOfflineMessage =
  (text: string): AsyncAction<Promise<void>> =>
  async dispatch => {
    dispatch(alertError(text))
  }
