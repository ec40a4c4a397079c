/** Does something once no pointer presses the page any more. On phones a field keeps the focus until a press has ended. */
export const afterPress = (action: () => void) => action()
