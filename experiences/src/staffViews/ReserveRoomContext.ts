import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'
import { type View } from 'react-native'

/**
 * Has the `reserveRoom` of the surrounding `SidewaysScroll`, a ref callback for menus. That area would cut off a menu that is
 * lower than its bottom edge, so it grows while the menu is open. Outside of a `SidewaysScroll`, the callback does nothing.
 */
export const ReserveRoomContext = createContext<(openMenu: View | null) => void>(noop)
