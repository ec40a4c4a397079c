/*
 * Takes a habit's removal through three stages: the action sheet, the confirmation dialog and the
 * request that ends the habit. Each stage starts only from the choice made in the one before, and
 * the presses along the way are logged through `useLogHabitClick`. `status` changes only in the
 * last stage, so it stays 'none' while the patient is still choosing.
 */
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
import { useLogHabitClick } from './useLogHabitClick'

/**
 * Returns a function that opens a menu in which the patient can remove a habit, and the status of the removal. The patient has to
 * confirm it. Afterwards the surrounding screen closes.
 */
export const useRemoval = (habitId: string) => {
  const dispatch = useDispatch()
  const closeScreen = useCloseScreen()
  const logClick = useLogHabitClick(habitId)
  const [status, setStatus] = useState<'none' | 'pending' | 'failed'>('none')

  const remove = async () => {
    logClick(logEventPressedRemoveActionConfirmation)
    setStatus('pending')
    try {
      await dispatch(endPatientAction(habitId))
      // Runs only once the dispatched promise has resolved. The status is left at 'pending', as
      // the screen is closing.
      closeScreen()
    } catch {
      // The screen stays open here, and another try through the menu sets 'pending' again.
      setStatus('failed')
    }
  }

  const askForConfirmation = () =>
    showDialog({
      title: messages.removeHabitTitle,
      message: messages.removeHabitQuestion,
      buttons: [
        { label: messages.cancel, style: 'cancel' },
        { label: messages.remove, style: 'destructive', onPress: () => void remove() },
      ],
    })

  const openMenu = async () => {
    logClick(logEventActionDetailsMoreMenuButtonPressed)
    // The order matters: index 0 is the removal and 1 is cancel, in the call below and in the
    // check after it.
    const options = [messages.removeHabit, messages.cancel].map(message => intlFormatMessage(message))
    const chosenIndex = await showActionSheet({ options, destructiveButtonIndex: 0, cancelButtonIndex: 1 })
    if (chosenIndex !== 0) return
    logClick(logEventPressedRemoveActionButton)
    askForConfirmation()
  }
  return { status, openMenu }
}
