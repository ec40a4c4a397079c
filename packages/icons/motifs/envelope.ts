/** An envelope from behind: the lines of its flap meet below the middle. */
export const envelope = (x: number, y: number, width: number, height: number) => {
  const r = height / 8
  const halfFlap = width / 2 - r
  return (
    `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
    `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z` +
    `M${x + r / 3} ${y + r / 3}l${halfFlap} ${height / 2}q${r * 0.67} ${r * 0.6} ${r * 1.33} 0l${halfFlap} ${-height / 2}`
  )
}
