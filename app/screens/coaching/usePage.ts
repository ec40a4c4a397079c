import { updateProps, useIsVisible } from '@zelto/platform/navigation'
import { useEffect, useState } from 'react'
import { CHAT_INDEX } from '../../navigation/resolveTarget'
import { useSelector } from '../../store/hooks'
import { selectHasUnreadChatMessages } from '../../store/slices/appPreferences'

interface Options {
  componentId: string
  /** The page that a link asks for. */
  linkedIndex: number | undefined
  /** False while the person is choosing a photo for the chat, which covers the screen. */
  canReset: boolean
}

/**
 * Which page of the Coaching screen is on show. It changes when the person presses a tab, and:
 *
 * | when                            | if                        | to                 |
 * | ------------------------------- | ------------------------- | ------------------ |
 * | the screen appears              | there are unread messages | Messages           |
 * | the screen appears, or is there | a link asks for a page    | this page          |
 * | the screen appears              | it can reset              | Messages           |
 *
 * The first row that fits counts: unread messages come before what a link asks for, which is one press away. The page
 * doesn't change when the screen disappears: a modal may still be sliding over it.
 */
export const usePage = ({ componentId, linkedIndex, canReset }: Options) => {
  const isVisible = useIsVisible()
  const hasUnread = useSelector(selectHasUnreadChatMessages)
  const [index, setIndex] = useState(CHAT_INDEX)

  const [last, setLast] = useState<{ isVisible: boolean; linkedIndex?: number }>({ isVisible: false })
  if (last.isVisible !== isVisible || last.linkedIndex !== linkedIndex) {
    setLast({ isVisible, linkedIndex })
    const appears = isVisible && !last.isVisible
    if (appears && hasUnread) setIndex(CHAT_INDEX)
    else if (isVisible && linkedIndex !== undefined) setIndex(linkedIndex)
    else if (appears && canReset) setIndex(CHAT_INDEX)
  }

  // A link counts once, and not again when the person comes back later.
  useEffect(() => {
    if (isVisible && linkedIndex !== undefined) updateProps(componentId, { initialIndex: undefined })
  }, [componentId, isVisible, linkedIndex])
  return [index, setIndex] as const
}
