/** The red, green and blue values of "rgb(1, 2, 3)", the format of all colours in `Colors`. */
const parseRGB = (color: string) => (color.match(/[\d.]+/g) ?? []).slice(0, 3).map(Number)

/** Mixes two colours. The `share` is that of the other colour, from 0 to 1. */
export const mixColors = (color: string, other: string, share: number) => {
  const otherValues = parseRGB(other)
  const mixed = parseRGB(color).map((value, index) =>
    Math.round(value + (otherValues[index]! - value) * share),
  )
  return `rgb(${mixed.join(', ')})`
}

/** The colour with an opacity from 0 to 1. */
export const withOpacity = (color: string, opacity: number) =>
  `rgba(${parseRGB(color).join(', ')}, ${opacity})`
