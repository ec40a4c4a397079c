/** Otherwise the Escape key, once it goes up, would also close the window below what it has closed. */
export const keepEscape = () => {
  const stop = (event: KeyboardEvent) => {
    if (event.key === 'Escape') event.stopPropagation()
  }
  window.addEventListener('keyup', stop, { capture: true, once: true })
}
