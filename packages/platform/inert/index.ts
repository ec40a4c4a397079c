import { type RefObject } from 'react'
import { type View } from 'react-native'

/** Does nothing: only browsers need it. */
export const useInert = (_view: RefObject<View | null>, _isInert: boolean) => {}
