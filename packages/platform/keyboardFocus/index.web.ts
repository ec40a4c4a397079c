/** Whether the focus was moved by keys, and is therefore shown. Phones don't tell. */
export const isKeyboardFocusShown = () => !!document.activeElement?.matches(':focus-visible')
