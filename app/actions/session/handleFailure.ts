import { network } from '@zelto/platform/network'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus, errorText, reportProgramError } from '../../api/apiError'
import { SUPPORT_EMAIL } from '../../settings'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertErrorOrOfflineMessage } from '../alerts'
import { sendErrorHandler } from '../statusHandlers'

export const LINK_IS_USED_UP = 410

/** The tokens of links with which a password was sent that the back end may have set without our hearing of it. */
const unanswered = new Set<string>()

/** What to tell a person whose link from an e-mail has failed. */
export const linkFailureText = async (thrown: unknown, token: string, defaultText: MessageDescriptor) => {
  const status = errorStatus(thrown)
  // Without a connection nobody can log in, and most likely nothing was set.
  const isOffline = async () => (await network.getState().catch(() => undefined))?.type === 'none'
  return unanswered.has(token) && (status ? status === LINK_IS_USED_UP : !(await isOffline()))
    ? intlFormatMessage(messages.passwordMaybeSet)
    : errorText(thrown, intlFormatMessage(defaultText, { supportEmail: SUPPORT_EMAIL }))
}

/** Handles the failure to set a password with a link: alert, store, and what the status calls for. */
export const handleFailure =
  (
    thrown: unknown,
    token: string,
    defaultText: MessageDescriptor,
    failure: (text: string) => StoreAction,
  ): AsyncAction<Promise<void>> =>
  async dispatch => {
    reportProgramError(thrown)
    const status = errorStatus(thrown)
    // An error of the app itself is no lost answer.
    if (status ? status >= 500 : !(thrown instanceof Error)) unanswered.add(token)
    const text = await linkFailureText(thrown, token, defaultText)
    await dispatch(alertErrorOrOfflineMessage(text))
    void dispatch(sendErrorHandler(status))
    dispatch(failure(text))
  }
