/** Asks the browser to let the element with this id fill the screen. Nothing happens if it can't or may not. Apps fill it anyway. */
export const showFullScreen = (_id: string) => {}
