let isPressed = false
let waiting: (() => void)[] = []

const endPress = () => {
  isPressed = false
  const actions = waiting
  waiting = []
  // The click follows at once.
  if (actions.length) setTimeout(() => actions.forEach(action => action()))
}

window.addEventListener('mousedown', () => void (isPressed = true), true)
window.addEventListener('mouseup', endPress, true)
// A text or a link that is dragged away ends the press without a "mouseup".
window.addEventListener('dragend', endPress, true)

/** Does something once no pointer presses the page any more. Whatever it moves would otherwise be gone from under the pointer, and the press lost. */
export const afterPress = (action: () => void) => {
  if (isPressed) waiting.push(action)
  else action()
}
