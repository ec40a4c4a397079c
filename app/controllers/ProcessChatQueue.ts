import { useEffect } from 'react'
import { keepUnsentChatMessages } from '../actions/chat/keepUnsentChatMessages'
import { confirmHiddenMessages } from '../actions/chat/resendChatMessage'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { selectUnsentMessages } from '../store/slices/chat'
import { useUnsentAlert } from './useUnsentAlert'

/**
 * Brings back the chat messages that an earlier session could not send. Those that seem to have arrived all the same are
 * hidden, and are sent again until the back end confirms them. Of the others a banner tells.
 */
export const ProcessChatQueue = () => {
  const dispatch = useDispatch()
  const unsent = useSelector(selectUnsentMessages)
  useEffect(() => void keepUnsentChatMessages(currentStore()), [])
  useEffect(() => dispatch(confirmHiddenMessages()), [dispatch, unsent])
  useUnsentAlert()
  return null
}
