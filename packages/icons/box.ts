/** A surface on which one unit of the drawing is one point, until it is given another size. */
export const box = (width: number, height: number) => ({ width, height, viewBox: `0 0 ${width} ${height}` })
