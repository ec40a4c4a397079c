/** The outline of a plus sign with rounded arms, round x and y. */
export const medicalCross = (x: number, y: number, size: number) => {
  const r = size / 12
  const arm = size / 3 - 2 * r
  const side = size / 3 - r
  return (
    `M${x - arm / 2} ${y - size / 2}h${arm}a${r} ${r} 0 0 1 ${r} ${r}v${side}h${side}a${r} ${r} 0 0 1 ${r} ${r}` +
    `v${arm}a${r} ${r} 0 0 1 ${-r} ${r}h${-side}v${side}a${r} ${r} 0 0 1 ${-r} ${r}h${-arm}a${r} ${r} 0 0 1 ${-r} ${-r}` +
    `v${-side}h${-side}a${r} ${r} 0 0 1 ${-r} ${-r}v${-arm}a${r} ${r} 0 0 1 ${r} ${-r}h${side}v${-side}a${r} ${r} 0 0 1 ${r} ${-r}z`
  )
}
