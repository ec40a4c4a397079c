interface Sheet {
  x: number
  y: number
  width: number
  height: number
  radius: number
  /** How much of the upper edge is left out in the middle. */
  gap?: number
  /** How much of the lower and of the right edge is left out at their corner. */
  corner?: [across: number, up: number]
}

/** The outline of a sheet with round corners, with gaps for what lies over it. */
export const openSheet = ({ x, y, width, height, radius: r, gap, corner }: Sheet) => {
  const right = x + width
  const bottom = y + height
  const clip = gap ? `H${x + (width - gap) / 2}m${gap} 0` : ''
  const end = corner ? `V${bottom - corner[1]}` : `V${bottom - r}a${r} ${r} 0 0 1 ${-r} ${r}`
  return (
    `M${right - (corner?.[0] ?? r)} ${bottom}H${x + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${y + r}` +
    `a${r} ${r} 0 0 1 ${r} ${-r}${clip}H${right - r}a${r} ${r} 0 0 1 ${r} ${r}${end}`
  )
}
