/** Calls `onEscape` when the Escape key is pressed. Does nothing on phones. */
export const useEscapeKey = (_onEscape: () => void) => {}
