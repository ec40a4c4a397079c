/**
 * The outline of a phone with a line across its lower part. With a `cut` its upper right corner is left out, for what
 * covers it: the upper edge ends at that x, the right edge at that y.
 */
export const phone = (x: number, y: number, width: number, height: number, cut?: [x: number, y: number]) => {
  const r = width / 7
  const right = x + width
  const corner = cut ? '' : `a${r} ${r} 0 0 0 ${-r} ${-r}z`
  return (
    `M${cut ? cut[0] : right - r} ${y}H${x + r}a${r} ${r} 0 0 0 ${-r} ${r}v${height - 2 * r}a${r} ${r} 0 0 0 ${r} ${r}` +
    `h${width - 2 * r}a${r} ${r} 0 0 0 ${r} ${-r}V${cut ? cut[1] : y + r}${corner}M${x} ${y + height * 0.82}h${width}`
  )
}
