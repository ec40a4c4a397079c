import { messages } from '@zelto/translations/messages'
import { type ChatPageResponse } from '@zelto/wire/chat'
import { CHAT_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { parseURLPath } from '../../navigation/parseURLPath'
import { type AsyncAction } from '../../store/actions'
import { APPLICANT_LINK, type ChatPlace } from '../../store/chatPages'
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
import { errorHandler } from '../statusHandlers'
import { getApplicantPage } from './getApplicantPage'

/** Where a page is: an address of the back end, or a link that begins with `APPLICANT_LINK`. */
const linkTo: Record<ChatPlace, (state: RootState) => string | null> = {
  newest: state => (selectAccountType(state) === 'applicant' ? APPLICANT_LINK : CHAT_ENDPOINT),
  older: selectOlderLink,
  newer: selectNewerLink,
  found: state => {
    const id = selectZeltoAssistantChatMessageId(state)
    return id === null ? null : `${CHAT_ENDPOINT}/${id}?num_adjacent_messages=2`
  },
}

const getPatientPage = async (api: PAClient, link: string) => {
  // A link that leads away from the back end isn't followed. The newest page comes in its place, with new links.
  const path = link.startsWith('/') ? link : (parseURLPath(api.websiteURL, link) ?? CHAT_ENDPOINT)
  const page = await api.getLists<ChatPageResponse>(path, 'messages')
  return {
    source: 'patient' as const,
    messages: page.messages,
    // Before the first message of the treatment comes what the patient wrote as an applicant.
    older: page.next ?? APPLICANT_LINK,
    newer: page.previous ?? null,
  }
}

/** The chat has opened at the found message, or the back end doesn't have it any more. */
const forgetFoundMessage =
  (id: number | null): AsyncAction =>
  (dispatch, getState) => {
    // The assistant may have found another one meanwhile.
    if (selectZeltoAssistantChatMessageId(getState()) === id) dispatch(setAssistantChatMessageId(null))
  }

const loadPage =
  (place: ChatPlace, link: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const chatLoad = { place, link, startedAt: performance.now() }
    const foundId = selectZeltoAssistantChatMessageId(getState())
    await dispatch(
      load({
        request: () => fetchChatMessagesRequest(chatLoad),
        run: async api => {
          const page = link.startsWith(APPLICANT_LINK)
            ? await getApplicantPage(link.slice(APPLICANT_LINK.length))
            : await getPatientPage(api, link)
          return { ...page, load: chatLoad, websiteURL: api.websiteURL }
        },
        success: page => () => {
          dispatch(fetchChatMessagesSuccess(page))
          if (place === 'found') dispatch(forgetFoundMessage(foundId))
        },
        failure: text => fetchChatMessagesFailure(text, place),
        defaultText: messages.chatNotLoaded,
        handleStatus: status => {
          // Without a status the back end wasn't reached, and the next load asks for the found message again.
          if (place === 'found' && status) dispatch(forgetFoundMessage(foundId))
          return errorHandler(status)
        },
      }),
    )
  }

/** Loads a page of the person's chat, and puts it into the list of messages. */
export const fetchChatMessages =
  (place: ChatPlace = 'newest'): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const link = linkTo[place](getState())
    if (link) await dispatch(loadPage(place, link))
  }

/** The same for the newest page of an applicant, whether or not the app knows already that the person is one. */
export const fetchApplicantChatMessages = () => loadPage('newest', APPLICANT_LINK)
