import { type RootState } from '../../store/rootReducer'
import { selectConversations } from '../../store/slices/structuredChat'

/** The newest activity that the chat with the bot shows. The store has the newest conversation and activity first. */
export const selectNewestActivity = (state: RootState) =>
  selectConversations(state)[0]?.activities.activities[0]
