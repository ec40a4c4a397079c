import { type PageDirection } from '../../store/creators/chat'
import { type RootState } from '../../store/rootReducer'
import {
  selectChatRevision,
  selectNewerLink,
  selectNextPageToken,
  selectOlderLink,
} from '../../store/slices/chat'

/** What leads from the list to further messages. */
const endOf = {
  previous: (state: RootState) => `${selectOlderLink(state)} ${selectNextPageToken(state)}`,
  next: selectNewerLink,
}

/** How often the newest page has been asked for. */
let asked = 0
/** The latest of these requests that was answered. */
let answered = 0

/**
 * Call it before a page is loaded. Once the page has come, the function that it gives tells whether the list has gone on
 * meanwhile: the newest page lacks something then, and any other page doesn't fit any more.
 */
export const pageCheck = (getState: () => RootState, direction?: PageDirection) => {
  if (direction) {
    const end = endOf[direction](getState())
    return () => endOf[direction](getState()) !== end
  }
  const request = ++asked
  const revision = selectChatRevision(getState())
  return () => {
    const isOutdated = request < answered || selectChatRevision(getState()) !== revision
    answered = Math.max(answered, request)
    return isOutdated
  }
}
