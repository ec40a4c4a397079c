import { showActionSheet } from '@zelto/platform/actionSheet'
import { useCloseScreen } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { useState } from 'react'
import { endPatientAction } from '../../../../actions/patientActionsApi'
import {
  logEventActionDetailsMoreMenuButtonPressed,
  logEventPressedRemoveActionButton,
  logEventPressedRemoveActionConfirmation,
} from '../../../../analytics/elementEvents'
import { useDispatch } from '../../../../store/hooks'
import { useLog } from './useLog'

/** Asks twice before the habit is removed. */
export const useRemoval = (habitId: string) => {
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const log = useLog(habitId)
  const [isRemoving, setRemoving] = useState(false)
  const [hasFailed, setFailed] = useState(false)
  const remove = async () => {
    log(logEventPressedRemoveActionConfirmation)
    setFailed(false)
    setRemoving(true)
    try {
      await dispatch(endPatientAction(habitId))
      close()
    } catch {
      setFailed(true)
      setRemoving(false)
    }
  }
  const openMenu = async () => {
    log(logEventActionDetailsMoreMenuButtonPressed)
    const options = [messages.removeHabit, messages.cancel].map(message => intlFormatMessage(message))
    const chosen = await showActionSheet({ options, destructiveButtonIndex: 0, cancelButtonIndex: 1 })
    if (chosen !== 0) return
    log(logEventPressedRemoveActionButton)
    showDialog({
      title: messages.removeHabitTitle,
      message: messages.removeHabitQuestion,
      buttons: [
        { label: messages.cancel, style: 'cancel' },
        { label: messages.remove, style: 'destructive', onPress: () => void remove() },
      ],
    })
  }
  return { isRemoving, hasFailed, openMenu }
}
