import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useEffect, useEffectEvent, useState } from 'react'
import { type DialogPrompt } from './AssistantDialog'
import { useDialogContext } from './DialogProvider'

/**
 * The ids of dialogs whose form has been open. A chat list may remove a message while the person scrolls, and show it again
 * later. The form must not open by itself a second time.
 */
const openedDialogs = new Set<number>()

interface Options {
  /** Whether the form opens without a press if it is the first prompt of the dialog. */
  opensFirstPrompt: boolean
}

/**
 * Opens and closes the modal with the form of a prompt. If the dialog begins with the form, there is a button for opening it. The
 * form of a later prompt opens without a press, because the person has chosen an option that leads to it.
 */
export const useFormModal = (prompt: DialogPrompt, { opensFirstPrompt }: Options) => {
  const { dialog, logEvent, resetPromptToFirst } = useDialogContext()
  const { conversationDialogId } = dialog

  const isFirstPrompt = prompt === dialog.prompts[0]
  const wasOpened = openedDialogs.has(conversationDialogId)
  const opensWithoutPress = !isFirstPrompt || (opensFirstPrompt && !wasOpened)
  const [isOpen, setIsOpen] = useState(opensWithoutPress)

  // iPhones don't show a modal while another window is open, such as the photo library, and don't report it. A form that opens
  // without a press is then invisible although `isOpen` is true. So each press on its button creates a new modal, by another key.
  const [modalKey, setModalKey] = useState(0)
  const openForm = useSinglePress(() => {
    setIsOpen(true)
    setModalKey(modalKey + 1)
  })
  const closeForm = () => {
    setIsOpen(false)
    resetPromptToFirst()
  }

  const onOpened = useEffectEvent(() => {
    openedDialogs.add(conversationDialogId)
    // Analytics has this name for the form of every dialog, whether it asks about food or not.
    logEvent?.('Food Logging Modal Opened', { prompt })
  })
  useEffect(() => {
    if (isOpen) onOpened()
  }, [isOpen])

  return { isFirstPrompt, isOpen, modalKey, openForm, closeForm }
}
