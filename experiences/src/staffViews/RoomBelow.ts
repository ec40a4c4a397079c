import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'
import { type View } from 'react-native'

/**
 * A ref callback for menus that open inside a `SidewaysScroll`. Such an area cuts off everything that is lower than its
 * bottom edge, so it grows while the menu is open. Outside of a `SidewaysScroll`, the callback does nothing.
 */
export const RoomBelow = createContext<(openMenu: View | null) => void>(noop)
