let topRegion: HTMLElement | undefined

/** For browsers: the `Region` that has come to the front last. The focus goes there if there is no better place for it. */
export const getTopRegion = () => topRegion

/** Each `Region` calls this when it comes to the front. If one within it has done so already, that one stays. */
export const setTopRegion = (region: HTMLElement) => {
  if (!topRegion || !region.contains(topRegion)) topRegion = region
}
