/** Properties of a View, whose types don't know them: the Escape key runs the action. */
export const escapeKey = (action: () => void) => ({
  onKeyUp: ({ nativeEvent }: { nativeEvent: { key: string } }) => {
    if (nativeEvent.key === 'Escape') action()
  },
})
