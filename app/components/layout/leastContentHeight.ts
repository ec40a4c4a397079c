interface Size {
  width: number
  height: number
}

/** The least height of what scrolls in a form, so that a short form isn't pressed together. */
export const leastContentHeight = ({ width, height }: Size) => {
  const most = width > height ? 250 : 950
  return Math.max(250, Math.min(most, 0.7 * height)) - 100
}
