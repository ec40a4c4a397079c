import { wait } from '@zelto/utils/wait'
import { type StructuredChatActivity, type StructuredChatConversation } from '@zelto/wire/structuredChat'
import { addLogoutCleanup } from '../../api/logoutCleanups'
import { type AsyncAction } from '../../store/actions'
import {
  addStructuredChatActivityToConversation,
  fetchStructuredChatConversationsSuccess,
  setIsLoadingIncomingChats,
  setIsProcessingActivitiesQueue,
} from '../../store/creators/structuredChat'
import { type RootState } from '../../store/rootReducer'
import { selectConversations, selectIsProcessingActivitiesQueue } from '../../store/slices/structuredChat'
import { sessionCheck } from '../sessionCheck'
import { getTimeBetweenSteps, isActivityATextMessage, TIME_BETWEEN_ACTIVITIES } from './pacing'

// What the bot has said since the last load is shown step by step, as if it were typing.

/** The activities that don't show yet, the oldest first. */
let waiting: StructuredChatActivity[] = []

// It has to be empty before the next person's first load.
addLogoutCleanup(async () => {
  waiting = []
})

/** The ids of what the bot has said in the newest session, also of what doesn't show yet. */
export const selectBotActivityIds = (state: RootState) =>
  [...waiting, ...(selectConversations(state)[0]?.activities.activities ?? [])]
    .filter(({ from }) => from.role === 'bot')
    .map(({ id }) => id)

const diffActivityArrays = (activities: StructuredChatActivity[], others: StructuredChatActivity[]) => {
  const ids = new Set(others.map(({ id }) => id))
  return activities.filter(({ id }) => !ids.has(id))
}

/** Shows these conversations in place of all others, at once. */
const replaceConversations =
  (conversations: StructuredChatConversation[]): AsyncAction =>
  dispatch => {
    dispatch(fetchStructuredChatConversationsSuccess(conversations))
    waiting = diffActivityArrays(
      waiting,
      conversations.flatMap(({ activities }) => activities.activities),
    )
  }

/** Shows the waiting activities one by one, and then loads once more: the bot may have gone on by then. */
const processQueue =
  (loadAgain: () => AsyncAction<unknown>): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    dispatch(setIsProcessingActivitiesQueue(true))
    for (let activity = waiting.shift(); activity; activity = waiting.shift()) {
      const isTyped = isActivityATextMessage(activity) && activity.from.role === 'bot'
      if (isTyped) dispatch(setIsLoadingIncomingChats(true))
      dispatch(addStructuredChatActivityToConversation(activity, activity.conversation.id))
      if (isTyped) {
        await wait(getTimeBetweenSteps(activity))
        if (!isSameSession()) return
        dispatch(setIsLoadingIncomingChats(false))
      }
      await wait(isTyped ? getTimeBetweenSteps(activity) : TIME_BETWEEN_ACTIVITIES)
      if (!isSameSession()) return
    }
    dispatch(setIsProcessingActivitiesQueue(false))
    await dispatch(loadAgain())
  }

/**
 * Files the conversations of a load. Only what the newest one has after the newest step on show is shown step by step; the
 * first load, earlier sessions and earlier steps show at once: any load may bring what "Load more" could not. `loadAgain`
 * makes another load.
 */
export const addConversations =
  (conversations: StructuredChatConversation[], loadAgain: () => AsyncAction<unknown>): AsyncAction =>
  (dispatch, getState) => {
    const held = selectConversations(getState())[0]
    const [newest, ...others] = conversations
    if (!held || !newest) {
      dispatch(replaceConversations(conversations))
      return
    }
    const { activities } = newest.activities
    const id = newest.user_flow.user_flow_id
    const onShow = id === held.user_flow.user_flow_id ? held.activities.activities : []
    const newestShown = activities.findIndex(activity => onShow.some(step => step.id === activity.id))
    const next = diffActivityArrays(activities, newestShown < 0 ? [] : activities.slice(newestShown))
    const shown = diffActivityArrays(activities, next)
    dispatch(replaceConversations([{ ...newest, activities: { activities: shown } }, ...others]))
    waiting = [...waiting, ...diffActivityArrays(next, waiting).reverse()]
    if (waiting.length && !selectIsProcessingActivitiesQueue(getState()))
      void dispatch(processQueue(loadAgain))
  }
