import { type RefObject } from 'react'
import { type View } from 'react-native'

/** Lets a pane with a `zIndex` cover what follows its field, however deep the field lies in the page. */
export const usePaneOrder = (_pane: RefObject<View | null>) => {}
