import { whenActiveAgain } from '@zelto/platform/appState'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { type AsyncAction } from '../store/actions'
import { alertError } from '../store/creators/alerts'
import { endSession } from './session/logout'

// These handlers react to the HTTP status of a failed request. Which one is right depends on who has started the request, and on
// whether the caller shows the failure itself. An alert is the app's own banner, a dialog that of the phone.
//
// | handler              | for                                               | 401, 429 | 400, 409, 500 | other or no status |
// | -------------------- | ------------------------------------------------- | -------- | ------------- | ------------------ |
// | `errorHandler`       | loads that the app starts by itself               | logout   | first: dialog | nothing            |
// | `dialogErrorHandler` | what a person has sent, if the caller shows it    | logout   | dialog        | nothing            |
// | `alertErrorHandler`  | what a person has sent, if nothing else shows it  | logout   | alert         | alert              |
// | `loginErrorHandler`  | requests whose failure is shown in the page       | logout   | nothing       | nothing            |
// | `ignoreStatus`       | requests whose failure needs no reaction at all   | nothing  | nothing       | nothing            |
//
// "first: dialog" means that only the first failure since the last return to the app opens a dialog. `load` uses `errorHandler`
// by default.

/** The statuses that end the session, and the alert that says why. The back end answers 429 after too many login attempts. */
const LOGOUT_MESSAGES = new Map<number | undefined, MessageDescriptor>([
  [401, messages.sessionExpired],
  [429, messages.LOGIN_RATE_LIMIT_ERROR],
])

const DIALOG_TITLES = new Map<number | undefined, MessageDescriptor>([
  [400, messages.badRequestTitle],
  [409, messages.badRequestTitle],
  [500, messages.serverErrorTitle],
])

export const ignoreStatus = (): AsyncAction<Promise<void>> => async () => {}

export const loginErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    const message = LOGOUT_MESSAGES.get(status)
    if (!message) return
    await dispatch(endSession())
    dispatch(alertError(intlFormatMessage(message)))
  }

export const alertErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    if (LOGOUT_MESSAGES.has(status)) await dispatch(loginErrorHandler(status))
    else dispatch(alertError(intlFormatMessage(messages.apiError)))
  }

let openDialogTitle: MessageDescriptor | undefined

/**
 * The part of the handlers above that opens a dialog for 400, 409 and 500. Does nothing if the same dialog is still open, because
 * many requests may fail at once.
 */
export const apiErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async () => {
    const title = DIALOG_TITLES.get(status)
    if (!title || title === openDialogTitle) return
    openDialogTitle = title
    const onPress = () => {
      openDialogTitle = undefined
    }
    showDialog({ title, message: messages.requestNotHandled, buttons: [{ label: messages.ok, onPress }] })
  }

export const dialogErrorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    await dispatch(loginErrorHandler(status))
    await dispatch(apiErrorHandler(status))
  }

/** Whether a failed load has opened a dialog since the person has last returned to the app. */
let hasLoadOpenedDialog = false

export const errorHandler =
  (status?: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    await dispatch(loginErrorHandler(status))
    if (!DIALOG_TITLES.has(status) || hasLoadOpenedDialog) return
    hasLoadOpenedDialog = true
    void whenActiveAgain().then(() => {
      hasLoadOpenedDialog = false
    })
    await dispatch(apiErrorHandler(status))
  }
