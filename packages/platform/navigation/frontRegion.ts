/** In a browser, the innermost region that nothing covers. */
export const frontRegion: { current?: HTMLElement } = {}
