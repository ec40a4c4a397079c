import { platformName } from '@zelto/platform/name'
import { isMobileBrowser } from '@zelto/utils/isMobileBrowser'
import { type RefObject, useEffect } from 'react'
import { type TextInput, type View } from 'react-native'

/**
 * Moves the focus to the search field, so that a browser's keys work at once. In the browser of a phone, the list gets it
 * instead: the keyboard would cover the options.
 */
export const useInitialFocus = (search: RefObject<TextInput | null>, list: RefObject<View | null>) =>
  useEffect(() => {
    if (platformName !== 'web') return
    const moveFocus = () => ((!isMobileBrowser() && search.current) || list.current)?.focus()
    // When the window closes, it gives the focus back to the element that has it now. It only remembers that element after
    // this effect (react-native-web, ModalFocusTrap).
    const timer = setTimeout(moveFocus)
    return () => clearTimeout(timer)
  }, [search, list])
