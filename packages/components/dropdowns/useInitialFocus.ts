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
    // The modal around the list remembers which element had the focus before, and gives it back when it closes. It only does
    // so after this effect (react-native-web, ModalFocusTrap), so the focus mustn't move until then.
    const timer = setTimeout(moveFocus)
    return () => clearTimeout(timer)
  }, [search, list])
