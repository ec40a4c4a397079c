/** Runs the action at once. Only browsers have to wait for the end of a press (index.web.ts). */
export const afterPress = (action: () => void) => action()
