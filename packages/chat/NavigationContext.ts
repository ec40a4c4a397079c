import { noop } from '@zelto/utils/noop'
import { createContext, useContext } from 'react'

/** Opens a screen of the host, or the address of a link. */
export type Navigate = (target: string, properties?: Record<string, unknown>) => void

/** The host gives the chat its way to other screens. */
export const NavigationContext = createContext<Navigate>(noop)

export const useNavigate = () => useContext(NavigationContext)
