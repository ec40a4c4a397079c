import { updateProps, useIsVisible } from '@zelto/platform/navigation'
import { useEffect, useState } from 'react'
import { CHAT_INDEX } from '../../navigation/resolveTarget'
import { useSelector } from '../../store/hooks'
import { selectHasUnreadChatMessages } from '../../store/slices/appPreferences'

interface Options {
  componentId: string
  /** The index of the page that a link opens. */
  linkedIndex: number | undefined
  /** False while the person is choosing a photo for the chat, which covers the screen. */
  canReset: boolean
}

/**
 * Returns the index of the page that the Coaching screen shows, and a function to change it when the person presses a tab. The
 * page also changes by itself:
 *
 * | the screen                                    | changes to |
 * | --------------------------------------------- | ---------- |
 * | appears, and there are unread messages        | Messages   |
 * | appears because of a link to one of its pages | that page  |
 * | is visible already, and a link opens a page   | that page  |
 * | appears for another reason, with `canReset`   | Messages   |
 *
 * The first row that applies counts. So unread messages come before the page of a link, which is only one press away. Nothing
 * changes when the screen disappears, because people would see that while a modal still slides over it.
 */
export const usePage = ({ componentId, linkedIndex, canReset }: Options) => {
  const isVisible = useIsVisible()
  const hasUnread = useSelector(selectHasUnreadChatMessages)
  const [index, setIndex] = useState(CHAT_INDEX)

  // Compares with the last render instead of using an effect. After an effect, the old page would be visible for a moment.
  const [previous, setPrevious] = useState<{ isVisible: boolean; linkedIndex?: number }>({ isVisible: false })
  if (previous.isVisible !== isVisible || previous.linkedIndex !== linkedIndex) {
    setPrevious({ isVisible, linkedIndex })
    const appears = isVisible && !previous.isVisible
    if (appears && hasUnread) setIndex(CHAT_INDEX)
    else if (isVisible && linkedIndex !== undefined) setIndex(linkedIndex)
    else if (appears && canReset) setIndex(CHAT_INDEX)
  }

  // Removes the index from the screen's props. Otherwise the link would count again when the screen appears the next time.
  useEffect(() => {
    if (isVisible && linkedIndex !== undefined) updateProps(componentId, { initialIndex: undefined })
  }, [componentId, isVisible, linkedIndex])
  return [index, setIndex] as const
}
