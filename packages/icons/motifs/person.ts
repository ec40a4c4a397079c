/** The head, a circle of radius `r` round x and y, with the shoulders below it: 3.4 r wide and down to y + 3 r. */
export const person = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0a${r} ${r} 0 0 1 ${-2 * r} 0z` +
  `M${x - 1.7 * r} ${y + 3 * r}a${1.7 * r} ${1.55 * r} 0 0 1 ${3.4 * r} 0`
