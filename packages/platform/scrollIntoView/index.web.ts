/** Scrolls to the element with this id, if it isn't in view. Only browsers need it, where arrow keys move through lists. */
export const scrollIntoView = (id: string) =>
  document.getElementById(id)?.scrollIntoView({ block: 'nearest' })
