import { type RootState } from '../../../store/rootReducer'
import { selectChatMessages } from '../../../store/slices/chat'

/** The newest message that the care team or the assistant has sent. */
export const selectNewestToUser = (state: RootState) =>
  selectChatMessages(state).find(({ isToUser, isLoading }) => isToUser && !isLoading)
