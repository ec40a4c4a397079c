import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'
import { type View } from 'react-native'

/**
 * The `ref` for what opens over tables that scroll sideways. Such an area cuts off whatever reaches below it, so it grows
 * as long as that is open.
 */
export const RoomBelow = createContext<(opened: View | null) => void>(noop)
