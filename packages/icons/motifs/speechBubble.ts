/** A speech bubble whose tail, at the lower left, reaches below its height by a quarter of it. */
export const speechBubble = (x: number, y: number, width: number, height: number, r = 2) => {
  const tail = height / 4
  return (
    `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
    `H${x + 2 * r + 1.2 * tail}L${x + 2 * r} ${y + height + tail}v${-tail}H${x + r}` +
    `a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`
  )
}
