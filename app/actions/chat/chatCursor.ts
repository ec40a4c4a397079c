import { parseTime } from '@zelto/utils/parseTime'
import { type ChatCursor } from '@zelto/wire/chat'
import { CHAT_CURSOR_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import { setChatCursor } from '../../store/creators/chat'
import { selectChatCursor, selectNewestMessage } from '../../store/slices/chat'
import { selectAccountType } from '../../store/slices/user'
import { load } from '../load'
import { ignoreStatus } from '../statusHandlers'

// The back end stores for each patient until when they have read the chat: all messages from before the cursor, which is a time.

/** The cursor of a patient who has never read the chat. */
const NOTHING_READ = new Date(0).toISOString()

/**
 * The first whole second after a time. The back end may store the cursor without milliseconds. Then one right after the newest
 * message would fall before it, and the message would be unread again after the next login.
 */
const nextWholeSecond = (time: Date) => new Date((Math.floor(time.getTime() / 1000) + 1) * 1000)

/** Tells the back end until when the patient has read the chat. If that fails, the next `fetchChatCursor` repeats it. */
const postCursor = (cursor: string) =>
  load({
    run: api => api.post(CHAT_CURSOR_ENDPOINT, { cursor } satisfies ChatCursor),
    handleStatus: ignoreStatus,
  })

/** Puts the cursor of the back end into the store, unless the store's own one was set again since `cursorBefore`. */
const updateCursor =
  ({ cursor }: ChatCursor, cursorBefore: Date | null): AsyncAction =>
  (dispatch, getState) => {
    // The patient has read the chat during the request, so the response is outdated. Each `setChatCursor` makes a new `Date`, so
    // this also holds if the time is the same.
    if (selectChatCursor(getState()) !== cursorBefore) return
    // The back end couldn't be told what the patient has read here.
    if (cursorBefore && cursorBefore > parseTime(cursor ?? NOTHING_READ)) {
      void dispatch(postCursor(cursorBefore.toISOString()))
      return
    }
    dispatch(setChatCursor(cursor === null ? NOTHING_READ : cursor))
  }

/** Loads the cursor into the store, and resolves to whether that has worked. If not, the store keeps the one that it has. */
export const fetchChatCursor = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const cursorBefore = selectChatCursor(getState())
  return dispatch(
    load({
      run: api => api.get<ChatCursor>(CHAT_CURSOR_ENDPOINT),
      success: response => updateCursor(response, cursorBefore),
      handleStatus: ignoreStatus,
    }),
  )
}

/**
 * Records that a patient has read all messages, and tells the back end. If it can't be told, they still count as read in the app.
 * Does nothing for applicants, who have no cursor.
 */
export const sendChatCursor = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (selectAccountType(getState()) === 'applicant') return
  // Not the time of the phone: it could be too late, and then messages that arrive later would count as read.
  const newestMessage = selectNewestMessage(getState())
  const cursor = newestMessage ? nextWholeSecond(newestMessage.sentOn).toISOString() : NOTHING_READ
  dispatch(setChatCursor(cursor))
  await dispatch(postCursor(cursor))
}
