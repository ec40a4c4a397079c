interface Size {
  width: number
  height: number
}

/** The least heights of a form and of what scrolls in it, so that a short form isn't pressed together. */
export const formHeights = ({ width, height }: Size) => {
  const most = width > height ? 250 : 950
  const form = Math.max(250, Math.min(most, 0.7 * height))
  return { form, content: form - 100 }
}
