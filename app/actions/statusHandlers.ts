import { whenActiveAgain } from '@zelto/platform/appState'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'
import { endSession } from './session/logout'

// What the HTTP status of a failed request calls for, beyond showing its error. Without a status only `alertErrorHandler`
// does something.

const LOGOUT_MESSAGES: Partial<Record<number, MessageDescriptor>> = {
  401: messages.sessionExpired,
  429: messages.LOGIN_RATE_LIMIT_ERROR,
}

const DIALOG_TITLES: Partial<Record<number, MessageDescriptor>> = {
  400: messages.badRequestTitle,
  409: messages.badRequestTitle,
  500: messages.serverErrorTitle,
}

/** For what nobody waits for, and for failures that are shown elsewhere. */
export const ignoreStatus = (): AsyncAction<Promise<void>> => async () => {}

/** Ends a session that the back end no longer accepts. */
export const loginErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    const message = LOGOUT_MESSAGES[status ?? 0]
    if (!message) return
    await dispatch(endSession())
    dispatch(alertError(intlFormatMessage(message)))
  }

/** For what a person has just sent: every failure shows one alert. The end of the session has its own. */
export const alertErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    if (LOGOUT_MESSAGES[status ?? 0]) await dispatch(loginErrorHandler(status))
    else dispatch(alertError(intlFormatMessage(messages.apiError)))
  }

/** Of the dialog that is open now. When the back end is in trouble, many requests fail at once. */
let openTitle: MessageDescriptor | undefined

/** Says that a request was refused, or that the back end is in trouble. */
export const apiErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async () => {
    const title = DIALOG_TITLES[status ?? 0]
    if (!title || title === openTitle) return
    openTitle = title
    const onPress = () => {
      openTitle = undefined
    }
    showDialog({ title, message: messages.requestNotHandled, buttons: [{ label: messages.ok, onPress }] })
  }

/** For what a person has sent, if the caller shows the failure, too. */
export const sendErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    await dispatch(loginErrorHandler(status))
    await dispatch(apiErrorHandler(status))
  }

/** Whether a load has opened a dialog since the person came to the app. */
let hasLoadShownDialog = false

/** For loads, which nobody has asked for: they open one dialog for each return to the app. */
export const errorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    await dispatch(loginErrorHandler(status))
    if (!DIALOG_TITLES[status ?? 0] || hasLoadShownDialog) return
    hasLoadShownDialog = true
    void whenActiveAgain().then(() => {
      hasLoadShownDialog = false
    })
    await dispatch(apiErrorHandler(status))
  }
