// `app/index.ts` imports this module at the start. Otherwise it would first run when `afterPress` is called, and miss a press that
// has begun before.

let isPressed = false
let pendingActions: (() => void)[] = []

const endPress = () => {
  isPressed = false
  const actions = pendingActions
  pendingActions = []
  // Later, because the "click" event follows this one.
  if (actions.length) setTimeout(() => actions.forEach(action => action()))
}

window.addEventListener('mousedown', () => void (isPressed = true), true)
window.addEventListener('mouseup', endPress, true)
// A text or a link that is dragged away ends the press without a "mouseup".
window.addEventListener('dragend', endPress, true)
// So does a right press on a Mac or Linux: the menu that it opens takes the "mouseup".
window.addEventListener('contextmenu', endPress, true)

/**
 * Runs the action as soon as no mouse button is pressed. Use it for changes that move things on the page, such as an error that appears
 * when a field loses the focus. If a press on a button has caused that, the button would otherwise move away under the mouse,
 * and the press would miss it.
 */
export const afterPress = (action: () => void) => {
  if (isPressed) pendingActions.push(action)
  else action()
}
