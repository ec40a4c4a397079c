import { messages } from '@zelto/translations/messages'
import { type StructuredChatTopicsAnswer } from '@zelto/wire/structuredChat'
import { STRUCTURED_CHAT_TOPICS_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import {
  fetchStructuredChatTopicsFailure,
  fetchStructuredChatTopicsRequest,
  fetchStructuredChatTopicsSuccess,
} from '../../store/creators/structuredChat'
import {
  selectStructuredChatIsFetchingTopics,
  selectStructuredChatTopics,
} from '../../store/slices/structuredChat'
import { load } from '../load'

/** Loads the topics on which a person can start a conversation. Topics without flows are left out. */
export const fetchStructuredChatTopics = () =>
  load({
    request: fetchStructuredChatTopicsRequest,
    run: api => api.getLists<StructuredChatTopicsAnswer>(STRUCTURED_CHAT_TOPICS_ENDPOINT, 'topics'),
    success: ({ topics }) => fetchStructuredChatTopicsSuccess(topics.filter(({ flows }) => flows)),
    failure: fetchStructuredChatTopicsFailure,
    defaultText: messages.structuredChatTopicsNotLoaded,
  })

/** Loads the topics, unless the store has some or a request for them is already running. */
export const fetchStructuredChatTopicsIfNeeded =
  (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
    const hasTopics = !!selectStructuredChatTopics(getState())?.length
    if (!hasTopics && !selectStructuredChatIsFetchingTopics(getState()))
      await dispatch(fetchStructuredChatTopics())
  }
