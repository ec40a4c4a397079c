import type { UseKeyboardOverlap } from './sharedTypes'

/** Browsers make room for the keyboard. */
export const useKeyboardOverlap: UseKeyboardOverlap = () => 0
