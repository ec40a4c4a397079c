import { messages } from '@zelto/translations/messages'
import { CHAT_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import { APPLICANT_LINK, type ChatPage, type ChatPlace } from '../../store/chatPages'
import {
  fetchChatMessagesFailure,
  fetchChatMessagesRequest,
  fetchChatMessagesSuccess,
  setAssistantChatMessageId,
} from '../../store/creators/chat'
import { type RootState } from '../../store/rootReducer'
import { selectNewerLink, selectOlderLink, selectZeltoAssistantChatMessageId } from '../../store/slices/chat'
import { selectAccountType } from '../../store/slices/user'
import { load } from '../load'
import { getChatPage } from './getChatPage'

/** The link to each page, which `getChatPage` loads. Null if there is no such page. */
const linkTo: Record<ChatPlace, (state: RootState) => string | null> = {
  newest: state => (selectAccountType(state) === 'applicant' ? APPLICANT_LINK : CHAT_ENDPOINT),
  older: selectOlderLink,
  newer: selectNewerLink,
  found: state => {
    const id = selectZeltoAssistantChatMessageId(state)
    return id === null ? null : `${CHAT_ENDPOINT}/${id}?num_adjacent_messages=2`
  },
}

/**
 * Forgets which message the person has found with the assistant's search, so that the chat doesn't open at it again. If they have
 * found another one since the load of `id` started, that one stays.
 */
const forgetFoundMessage =
  (id: number | null): AsyncAction =>
  (dispatch, getState) => {
    if (selectZeltoAssistantChatMessageId(getState()) === id) dispatch(setAssistantChatMessageId(null))
  }

const loadPage =
  (place: ChatPlace, link: string, firstTriedAt?: number): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const startedAt = performance.now()
    const chatLoad = { place, link, startedAt, firstTriedAt: firstTriedAt ?? startedAt }
    const foundId = selectZeltoAssistantChatMessageId(getState())

    const showPage =
      (page: ChatPage): AsyncAction =>
      () => {
        dispatch(fetchChatMessagesSuccess(page))
        if (place === 'found') dispatch(forgetFoundMessage(foundId))
      }
    const showFailure =
      (text: string, status?: number): AsyncAction =>
      () => {
        dispatch(fetchChatMessagesFailure(text, place))
        // With a status, the back end has answered, and may fail in the same way each time, for example because the message was
        // deleted. So the next load gets the newest messages instead. Without a status, the back end couldn't be reached, and the
        // next load tries the found message again.
        if (place === 'found' && status) dispatch(forgetFoundMessage(foundId))
      }

    return dispatch(
      load({
        request: () => fetchChatMessagesRequest(chatLoad),
        run: async api => ({
          ...(await getChatPage(api, link)),
          load: chatLoad,
          websiteURL: api.websiteURL,
        }),
        success: showPage,
        failure: showFailure,
        defaultText: messages.chatNotLoaded,
      }),
    )
  }

/**
 * Loads a page of the person's chat into the store. Does nothing if there is no such page, for example no older messages. Resolves
 * to whether a page was loaded. Whoever repeats a failed load says when it was tried first (`performance.now()`).
 */
export const fetchChatMessages =
  (place: ChatPlace = 'newest', firstTriedAt?: number): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const link = linkTo[place](getState())
    return !!link && dispatch(loadPage(place, link, firstTriedAt))
  }

/** Loads the newest messages of an applicant, even if the store doesn't know yet that the person is one. */
export const fetchApplicantChatMessages = () => loadPage('newest', APPLICANT_LINK)
