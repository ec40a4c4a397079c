import { hoverEvents } from '@zelto/platform/hover'
import { focusEvents, isKeyboardFocusShown } from '@zelto/platform/keyboardFocus'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { DisplayPopover, originText } from './DisplayPopover'

interface Props {
  /** Whether staff have typed in the column's report. The tooltip says so. */
  transcribed: boolean
  /** Whether the children contain a link or a button to the attachments. */
  hasAttachments: boolean
  /** The menu with the attachments, which is one of the children. The tooltip never covers it. */
  isMenuOpen: boolean
  closeMenu: () => void
  children: ReactNode
}

/**
 * The part of a column's header that shows a tooltip below itself, while the mouse pointer is over it or the focus is in it.
 *
 * Also closes the menu with the attachments, when staff have left it with the keyboard or the pointer.
 */
export const TooltipArea = ({ transcribed, hasAttachments, isMenuOpen, closeMenu, children }: Props) => {
  const [isTooltipOpen, setTooltipOpen] = useState(false)

  const onHover = (isPointerOver: boolean) => {
    setTooltipOpen(isPointerOver)
    // The pointer comes back from outside, so staff had left the menu. Moving from the header into the menu isn't reported,
    // because both are inside the area.
    if (isPointerOver) closeMenu()
  }

  const onFocus = (isFocusInside: boolean) => {
    // After staff have closed the window of an attachment, the browser gives the focus back to the link that they clicked.
    // The tooltip would then cover the values below, so with a link it opens only for a focus that was moved by keys.
    const opensOnFocus = !hasAttachments || isKeyboardFocusShown()
    setTooltipOpen(isFocusInside && opensOnFocus)
    if (!isFocusInside) closeMenu()
  }

  return (
    <View
      role="group"
      aria-label={originText(transcribed)}
      // Without a link or a button inside, the area itself has to be reachable by keyboard.
      tabIndex={hasAttachments ? undefined : 0}
      {...hoverEvents(onHover)}
      {...focusEvents(onFocus)}
    >
      {children}
      {isTooltipOpen && !isMenuOpen && (
        <DisplayPopover transcribed={transcribed} close={() => setTooltipOpen(false)} />
      )}
    </View>
  )
}
