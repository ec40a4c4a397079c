import { createContext, useContext } from 'react'

export const ContentTop = createContext(0)

/**
 * How far the content of the surrounding screen begins below the top of the window, as a `KeyboardAvoidingView` needs to
 * know it. A turn of the phone changes it.
 */
export const useContentTop = () => useContext(ContentTop)
