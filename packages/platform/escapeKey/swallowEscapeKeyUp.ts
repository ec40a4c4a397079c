/**
 * To be called when pressing the Escape key has closed something. React Native's modals close in a browser when the key
 * goes up again, so the same press would also close the modal below.
 */
export const swallowEscapeKeyUp = () => {
  const stop = (event: KeyboardEvent) => {
    if (event.key === 'Escape') event.stopPropagation()
  }
  window.addEventListener('keyup', stop, { capture: true, once: true })
}
