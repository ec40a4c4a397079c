import { wait } from '@zelto/utils/wait'
import { type AsyncAction } from '../../store/actions'
import { sessionCheck } from '../sessionCheck'
import { getBotActivityIds } from './activityQueue'
import { fetchStructuredChatConversations, refreshConversations } from './fetchStructuredChatConversations'

const POLL_PAUSE_MS = 2000
const MAX_POLLS = 30

/**
 * Loads the conversations after the person has written something. The bot may need a while for its reply, so they are then loaded
 * every two seconds in the background, for a minute at most, until the bot has said more than the `earlierIds`
 * (`getBotActivityIds`). Resolves after the first load, and returns whether that has worked.
 */
export const fetchBotReply =
  (earlierIds: string[]): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const hasReplied = () => getBotActivityIds(getState()).some(id => !earlierIds.includes(id))
    const pollForReply = async () => {
      for (let polls = 0; polls < MAX_POLLS && !hasReplied(); polls++) {
        await wait(POLL_PAUSE_MS)
        if (!isSameSession()) return
        await dispatch(refreshConversations())
      }
    }

    const isLoaded = await dispatch(fetchStructuredChatConversations())
    void pollForReply()
    return isLoaded
  }
