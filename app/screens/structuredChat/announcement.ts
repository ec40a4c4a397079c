import { type RootState } from '../../store/rootReducer'
import {
  selectIsProcessingActivitiesQueue as selectIsAddingNewActivities,
  selectStructuredChatIsLoadingIncomingChats as selectIsBotTyping,
} from '../../store/slices/structuredChat'
import { activityTexts } from './activityTexts'
import { selectNewestActivity } from './newestActivity'

/**
 * Returns what screen readers announce in the troubleshooting chat: the newest message, card or quick replies of the bot. Empty
 * if there is nothing new since the chat was opened.
 */
export const selectAnnouncement = (state: RootState) => {
  // What the bot has said since the last load is added to the chat piece by piece. At all other times, the chat has nothing new.
  if (!selectIsAddingNewActivities(state)) return ''
  // Typing dots hide a new text at first.
  if (selectIsBotTyping(state)) return ''

  const newest = selectNewestActivity(state)
  return newest?.from.role === 'bot' ? activityTexts(newest).filter(Boolean).join('\n') : ''
}
