/** Asks the browser to let the element with this id fill the screen. Nothing happens if it can't or may not. */
export const showFullScreen = (id: string) => {
  const element = document.getElementById(id)
  // The browser of an iPhone has no such function.
  element?.requestFullscreen?.().catch(() => {})
}
