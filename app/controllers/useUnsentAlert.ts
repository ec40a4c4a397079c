import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useEffect, useEffectEvent, useRef } from 'react'
import { alertError } from '../store/creators/alerts'
import { useDispatch, useSelector } from '../store/hooks'
import {
  selectChatError,
  selectFailedIds,
  selectHasLoadedChat,
  selectIsChatInView,
} from '../store/slices/chat'

/**
 * Says in a banner that a chat message wasn't sent: when the app gives it up, and at each start as long as it is there. Says nothing
 * while the person sees the chat, which has a line below each such message.
 *
 * At the start nobody knows which messages have arrived, although their answers got lost, until the chat was loaded. If that fails,
 * they count as not sent.
 */
export const useUnsentAlert = () => {
  const dispatch = useDispatch()
  const isChatKnown = useSelector(state => selectHasLoadedChat(state) || !!selectChatError(state))
  const isChatInView = useSelector(selectIsChatInView)
  const failedIds = useSelector(selectFailedIds)
  const knownIds = useRef<number[]>([])

  const onChange = useEffectEvent(() => {
    const hasNew = failedIds.some(id => !knownIds.current.includes(id))
    knownIds.current = failedIds
    if (hasNew && !isChatInView) dispatch(alertError(intlFormatMessage(messages.chatMessageNotSent)))
  })
  useEffect(() => {
    if (isChatKnown) onChange()
  }, [isChatKnown, failedIds])
}
