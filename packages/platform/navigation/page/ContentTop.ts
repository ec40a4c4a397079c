import { createContext, useContext } from 'react'

export const ContentTop = createContext(0)

/**
 * The distance from the top of the window to the content of the surrounding screen, which `KeyboardAvoidingView` needs as its
 * `keyboardVerticalOffset`. Rotating the phone changes it.
 */
export const useContentTop = () => useContext(ContentTop)
