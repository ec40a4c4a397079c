let isPressed = false
window.addEventListener('mousedown', () => void (isPressed = true), true)
window.addEventListener('mouseup', () => void (isPressed = false), true)

/** Does something once no pointer presses the page any more. Whatever it moves would otherwise be gone from under the pointer, and the press lost. */
export const afterPress = (action: () => void) => {
  if (!isPressed) return action()
  // The click follows at once.
  window.addEventListener('mouseup', () => setTimeout(action), { once: true, capture: true })
}
