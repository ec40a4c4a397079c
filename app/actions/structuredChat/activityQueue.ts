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
import { countNewActivities } from './countNewActivities'
import { getTimeBetweenSteps, isActivityATextMessage, TIME_BETWEEN_ACTIVITIES } from './pacing'

// When a load brings new activities of the bot, the chat shows them one by one, as if the bot were typing. An activity is a
// message, a card or a choice of replies. Those that still have to be shown wait here, and not in the store.

/**
 * The activities of the newest conversation that aren't shown yet, the oldest first. `processQueue` removes each one that
 * it shows. A load replaces the list, and a logout empties it.
 */
let pendingActivities: StructuredChatActivity[] = []

addLogoutCleanup(async () => {
  pendingActivities = []
})

/**
 * Returns the ids of all that the bot has said in the newest conversation, including what isn't shown yet. Not for `useSelector`:
 * the pending activities aren't in the store, so a component wouldn't notice when they change.
 */
export const getBotActivityIds = (state: RootState) => {
  const shownActivities = selectConversations(state)[0]?.activities.activities ?? []
  return [...pendingActivities, ...shownActivities]
    .filter(({ from }) => from.role === 'bot')
    .map(({ id }) => id)
}

/**
 * Shows the pending activities one by one. Resolves to true when all are shown, or to false if the session has ended before. A
 * logout resets the store, so these flags needn't be reset then.
 */
const processQueue = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  dispatch(setIsProcessingActivitiesQueue(true))
  for (let activity = pendingActivities.shift(); activity; activity = pendingActivities.shift()) {
    const isTypedByBot = isActivityATextMessage(activity) && activity.from.role === 'bot'
    const pauseMs = isTypedByBot ? getTimeBetweenSteps(activity) : TIME_BETWEEN_ACTIVITIES

    // A text of the bot shows typing dots for the first pause, and the text itself for the second one, before the next activity
    // follows. Until the dots are gone, this flag keeps screen readers from announcing the text.
    if (isTypedByBot) dispatch(setIsLoadingIncomingChats(true))
    dispatch(addStructuredChatActivityToConversation(activity, activity.conversation.id))
    if (isTypedByBot) {
      await wait(pauseMs)
      if (!isSameSession()) return false
      dispatch(setIsLoadingIncomingChats(false))
    }
    await wait(pauseMs)
    if (!isSameSession()) return false
  }
  dispatch(setIsProcessingActivitiesQueue(false))
  return true
}

/**
 * Puts the loaded conversations into the store, the newest first.
 *
 * | what has been loaded                                                  | is shown   |
 * | --------------------------------------------------------------------- | ---------- |
 * | everything, if the chat was empty                                     | at once    |
 * | earlier conversations                                                 | at once    |
 * | a conversation that has just begun                                    | one by one |
 * | in the newest conversation: activities that follow those shown so far | one by one |
 * | all its other activities                                              | at once    |
 *
 * If this begins to show activities one by one, returns the promise of `processQueue`. Returns nothing if an earlier load
 * is still showing its own: that one then also shows these.
 */
export const addConversations =
  (conversations: StructuredChatConversation[]): AsyncAction<Promise<boolean> | undefined> =>
  (dispatch, getState) => {
    const [newest, ...earlier] = conversations
    const [shownNewest] = selectConversations(getState())
    if (!newest || !shownNewest) {
      pendingActivities = []
      dispatch(fetchStructuredChatConversationsSuccess(conversations))
      return undefined
    }

    // The server lists the newest activity first.
    const { activities } = newest.activities
    const newCount = countNewActivities(newest, shownNewest)
    pendingActivities = activities.slice(0, newCount).reverse()
    const shownActivities = { activities: activities.slice(newCount) }
    dispatch(
      fetchStructuredChatConversationsSuccess([{ ...newest, activities: shownActivities }, ...earlier]),
    )

    // If an earlier load is still showing its activities, it goes on with the new ones.
    const isRunning = selectIsProcessingActivitiesQueue(getState())
    return pendingActivities.length && !isRunning ? dispatch(processQueue()) : undefined
  }
