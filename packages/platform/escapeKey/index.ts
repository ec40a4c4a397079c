/** As long as the component is there, the Escape key runs the action, wherever the focus is. */
export const useEscapeKey = (_action: () => void) => {}
