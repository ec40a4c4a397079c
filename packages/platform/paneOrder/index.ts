import { type RefObject } from 'react'
import { type View } from 'react-native'

/** Does nothing: on phones a `zIndex` is enough for an open pane to cover what follows its field. */
export const usePaneOnTop = (_pane: RefObject<View | null>) => {}
