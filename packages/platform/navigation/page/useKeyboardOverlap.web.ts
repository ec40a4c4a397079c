import type { UseKeyboardOverlap } from '../sharedTypes'

/** Browsers make room for the keyboard themselves. */
export const useKeyboardOverlap: UseKeyboardOverlap = () => 0
