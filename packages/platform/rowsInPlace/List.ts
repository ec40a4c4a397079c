/** What the browser's version needs of a `LegendList`. */
export interface List {
  getState: () => { isFollowingEnd: boolean }
  anchorVisibleContent: () => unknown
  cancelScroll: () => void
}
