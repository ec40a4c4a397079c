import { type ChatCursor } from '@zelto/wire/chat'
import { CHAT_CURSOR_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import { setChatCursor } from '../../store/creators/chat'
import { selectChatCursor, selectNewestMessage } from '../../store/slices/chat'
import { selectAccountType } from '../../store/slices/user'
import { load } from '../load'
import { ignoreStatus } from '../statusHandlers'

// The cursor is a time: a patient has read all messages from before it.

export const fetchChatCursor = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const before = selectChatCursor(getState())
  return dispatch(
    load({
      run: api => api.get<ChatCursor>(CHAT_CURSOR_ENDPOINT),
      success:
        ({ cursor }) =>
        () => {
          // The patient may have read the messages meanwhile.
          if (selectChatCursor(getState()) !== before) return
          // Whoever has never read the chat has no cursor.
          dispatch(setChatCursor(cursor === null ? new Date(0).toISOString() : cursor))
        },
      handleStatus: ignoreStatus,
    }),
  )
}

/** Tells that the patient has read all messages. The app takes that for granted even if the back end doesn't hear of it. */
export const sendChatCursor = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (selectAccountType(getState()) === 'applicant') return
  // By the phone's clock, which may be fast, later messages would count as read, too.
  const newest = selectNewestMessage(getState())
  const cursor = new Date(newest ? newest.sentOn.getTime() + 1 : Date.now()).toISOString()
  dispatch(setChatCursor(cursor))
  await dispatch(
    load({
      run: api => api.post(CHAT_CURSOR_ENDPOINT, { cursor } satisfies ChatCursor),
      handleStatus: ignoreStatus,
    }),
  )
}
