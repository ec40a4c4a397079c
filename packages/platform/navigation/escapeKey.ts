/**
 * Props for a `View`: the Escape key runs the action while the focus is within the view. React Native's types lack `onKeyUp`.
 */
export const escapeKey = (action: () => void) => ({
  onKeyUp: ({ nativeEvent }: { nativeEvent: { key: string } }) => {
    if (nativeEvent.key === 'Escape') action()
  },
})
