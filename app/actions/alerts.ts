import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'

export const alertErrorOrOfflineMessage =
  (text: string): AsyncAction<Promise<void>> =>
  async dispatch => {
    dispatch(alertError(text))
  }
