import { noop } from '@zelto/utils/noop'
import { createContext, useContext } from 'react'

/** Opens a screen of the host by its name or id, or the address of a link. */
export type Navigate = (target: string, properties?: Record<string, unknown>) => void

/** The function with which this package opens screens and links. The host provides it; by default nothing happens. */
export const NavigationContext = createContext<Navigate>(noop)

export const useNavigate = () => useContext(NavigationContext)
