import { messages } from '@zelto/translations/messages'
import { type ChatPageResponse } from '@zelto/wire/chat'
import { CHAT_ENDPOINT } from '../../api/endpoints'
import { parseURLPath } from '../../navigation/parseURLPath'
import { type AsyncAction } from '../../store/actions'
import {
  APPLICANT_LINK,
  fetchChatMessagesFailure,
  fetchChatMessagesRequest,
  fetchChatMessagesSuccess,
  type PageDirection,
  setAssistantChatMessageId,
} from '../../store/creators/chat'
import { selectHasNoApplicantChat, selectZeltoAssistantChatMessageId } from '../../store/slices/chat'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectAccountType } from '../../store/slices/user'
import { load } from '../load'
import { errorHandler } from '../statusHandlers'
import { fetchApplicantChatMessages } from './fetchApplicantChatMessages'
import { pageCheck } from './pageCheck'

interface ChatPageRequest {
  /** The link to a page, or `APPLICANT_LINK`. Without one the newest page is loaded. */
  source?: string | null
  /** Loads the page around this message. */
  messageId?: number | null
  /** Replaces what is loaded. */
  clear?: boolean
  direction?: PageDirection
}

export const fetchChatMessages =
  ({ source, messageId, clear = false, direction }: ChatPageRequest = {}): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (selectAccountType(getState()) === 'applicant' || source === APPLICANT_LINK) {
      await dispatch(fetchApplicantChatMessages(source === APPLICANT_LINK))
      return
    }
    const websiteURL = selectWebsiteURL(getState())
    const path = messageId
      ? `${CHAT_ENDPOINT}/${messageId}?num_adjacent_messages=2`
      : (parseURLPath(websiteURL, source) ?? CHAT_ENDPOINT)
    // The assistant may have asked for another one meanwhile.
    const forgetMessage = () => {
      if (messageId && selectZeltoAssistantChatMessageId(getState()) === messageId)
        dispatch(setAssistantChatMessageId(null))
    }
    const isOutdatedNow = messageId ? () => false : pageCheck(getState, direction)
    await dispatch(
      load({
        request: fetchChatMessagesRequest,
        run: api => api.getLists<ChatPageResponse>(path, 'messages'),
        success: page => () => {
          const isOutdated = isOutdatedNow()
          const replaceExistingMessages = (!source || clear) && !isOutdated
          // What is older is from before the treatment. On its first days, the newest page is the only one.
          const isEnd = direction !== 'next' && !page.next
          dispatch(
            fetchChatMessagesSuccess({
              messages: page.messages,
              websiteURL,
              nextLink: isEnd && !selectHasNoApplicantChat(getState()) ? APPLICANT_LINK : page.next,
              previousLink: page.previous,
              direction,
              replaceExistingMessages,
              isOutdated,
            }),
          )
          forgetMessage()
        },
        failure: text => fetchChatMessagesFailure(text, direction),
        defaultText: messages.chatNotLoaded,
        handleStatus: status => {
          // The back end doesn't have it any more. The next load gets the newest messages.
          if (status) forgetMessage()
          return errorHandler(status)
        },
      }),
    )
  }
