/** The default size of a drawing, in which one unit of the view box is one point. */
export const box = (width: number, height: number) => ({ width, height, viewBox: `0 0 ${width} ${height}` })
