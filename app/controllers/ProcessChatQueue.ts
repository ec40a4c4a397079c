import { useEffect } from 'react'
import { keepUnsentChatMessages } from '../actions/chat/keepUnsentChatMessages'
import { confirmArrivedMessages } from '../actions/chat/sendChatMessage'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { selectQueuedChatMessages } from '../store/slices/chat'

/** Restores the messages that an earlier session could not send, and goes on with those that seem to have arrived. */
export const ProcessChatQueue = () => {
  const dispatch = useDispatch()
  const queuedMessages = useSelector(selectQueuedChatMessages)
  useEffect(() => void keepUnsentChatMessages(currentStore()), [])
  useEffect(() => dispatch(confirmArrivedMessages()), [dispatch, queuedMessages])
  return null
}
