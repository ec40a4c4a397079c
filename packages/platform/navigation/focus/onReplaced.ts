/** Finds what is in the place of a removed element now: its next or previous sibling, or else its parent. */
const findReplacement = (removed: HTMLElement, changes: MutationRecord[]) => {
  let replacement = removed
  // The changes are listed in the order in which they happened, and a later one may have removed the replacement, too.
  for (const { target: parent, removedNodes, previousSibling } of changes) {
    if (![...removedNodes].some(node => node.contains(replacement))) continue
    // `nextSibling` of the record would skip an element that was inserted in the same place since. So the search begins at the
    // previous sibling, and takes what follows that now.
    const previous = previousSibling?.parentNode === parent ? previousSibling : null
    const next = previous ? previous.nextSibling : parent.firstChild
    replacement = [next, previous, parent].find(node => node instanceof HTMLElement)!
  }
  return replacement
}

/**
 * For browsers: calls the listener when an element was removed from the page, with the element that is in its place now. If
 * that one is removed later, the listener is called again. Returns a function that unsubscribes it.
 */
export const onReplaced = (element: HTMLElement, listener: (replacement: HTMLElement) => void) => {
  let current = element
  const observer = new MutationObserver(changes => {
    // Most changes are elsewhere in the page, or only move the element.
    if (current.isConnected) return
    current = findReplacement(current, changes)
    listener(current)
  })
  observer.observe(document.body, { childList: true, subtree: true })
  return () => observer.disconnect()
}
